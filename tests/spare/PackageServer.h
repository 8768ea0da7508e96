#pragma once
// A server of content packages for tests: on this machine only, with a certificate and a signing key of its
// own. It answers so many requests at most and ends with its object.

#include <openssl/ssl.h>

#include <filesystem>
#include <map>
#include <memory>
#include <string>
#include <thread>

#include "spare/ContentUpdate.h"

class PackageServer {
 public:
    // `folder` takes its certificate.
    explicit PackageServer(const std::filesystem::path& folder);
    ~PackageServer();

    // By address: what a client gets. Of a cut one only the first half arrives, of a held one, too, but the
    // client may wait for the rest.
    std::map<std::string, std::string> files;
    std::string cut, held;
    // This one goes on for 400 MB, unless the client has had enough.
    std::string endless;
    bool tookAll = false;
    std::string asked;  // in this order

    // With these entries, and the sum that goes with it.
    void addPackage(int number, const std::map<std::string, std::string>& entries);
    void sign(const std::string& name, const std::string& content);
    spare::UpdateSettings settings() const;

 private:
    void serve();
    void answer(SSL* client);

    std::filesystem::path certificate_;
    EVP_PKEY* key_;
    SSL_CTX* tls_;
    int socket_, port_ = 0;
    std::thread thread_;
};
