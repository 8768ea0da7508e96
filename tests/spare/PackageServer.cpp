/*
 * Serves signed packages over HTTPS on this machine, to try out a client that fetches them.
 * addPackage packs a zip in memory and hands it to sign, which stores it together with a signed
 * checksum file. A thread started by the constructor answers requests from that store, one
 * connection after another. The names set as endless, cut or held get a misbehaving answer
 * instead. settings tells the client where to ask and which key and certificate to go by.
 */
#include "spare/PackageServer.h"

#include <archive.h>
#include <archive_entry.h>
#include <arpa/inet.h>
#include <openssl/pem.h>
#include <openssl/x509v3.h>
#include <poll.h>
#include <sys/socket.h>
#include <unistd.h>

#include <csignal>
#include <stdexcept>
#include <vector>

#include "engine/data/Files.h"

using std::string;

namespace {
// High half first: 0xAF gives 10 and 15, so "af". 32 bytes make 64 digits.
string hex(const unsigned char* bytes, std::size_t count) {
    string digits;
    for (std::size_t i = 0; i < count; ++i)
        for (const int half : {bytes[i] >> 4, bytes[i] & 15}) digits += "0123456789abcdef"[half];
    return digits;
}

// For 127.0.0.1, signed by itself, for an hour.
X509* makeCertificate(EVP_PKEY* key) {
    X509* made = X509_new();
    // Versions count from 0, so 2 means version 3, the one that allows extensions.
    X509_set_version(made, 2);
    ASN1_INTEGER_set(X509_get_serialNumber(made), 1);
    X509_gmtime_adj(X509_getm_notBefore(made), -3600);
    X509_gmtime_adj(X509_getm_notAfter(made), 3600);
    X509_set_pubkey(made, key);
    X509_NAME* name = X509_get_subject_name(made);
    X509_NAME_add_entry_by_txt(name, "CN", MBSTRING_ASC, reinterpret_cast<const unsigned char*>("test"), -1,
                               -1, 0);
    X509_set_issuer_name(made, name);
    // A client that connects to a bare address looks for it here and not in the CN.
    X509_EXTENSION* host = X509V3_EXT_conf_nid(nullptr, nullptr, NID_subject_alt_name, "IP:127.0.0.1");
    // The certificate takes a copy, so the extension still has to be freed.
    X509_add_ext(made, host, -1);
    X509_EXTENSION_free(host);
    // Comes last, because the signature covers all that was set above.
    X509_sign(made, key, EVP_sha256());
    return made;
}

void write(const std::filesystem::path& path, X509* certificate) {
    BIO* memory = BIO_new(BIO_s_mem());
    PEM_write_bio_X509(memory, certificate);
    char* text = nullptr;
    const long size = BIO_get_mem_data(memory, &text);
    // The text lies inside the BIO and has no closing zero, so it is copied by its size before the
    // BIO goes.
    writeFile(path, string(text, static_cast<std::size_t>(size)));
    BIO_free(memory);
}
}  // namespace

PackageServer::PackageServer(const std::filesystem::path& folder)
    : certificate_(folder / "server.pem"),
      key_(EVP_PKEY_Q_keygen(nullptr, nullptr, "ED25519")),
      tls_(SSL_CTX_new(TLS_server_method())),
      socket_(socket(AF_INET, SOCK_STREAM, 0)) {
    // This key is for the connection only; key_ signs the checksums. The context keeps its own
    // references to key and certificate, so both are released below.
    EVP_PKEY* tlsKey = EVP_EC_gen("P-256");
    X509* certificate = makeCertificate(tlsKey);
    write(certificate_, certificate);
    SSL_CTX_use_certificate(tls_, certificate);
    SSL_CTX_use_PrivateKey(tls_, tlsKey);
    X509_free(certificate);
    EVP_PKEY_free(tlsKey);

    std::signal(SIGPIPE, SIG_IGN);  // a client may be gone
    // The port stays 0, which lets the system pick a free one; getsockname then fills in which.
    sockaddr_in here{};
    here.sin_family = AF_INET;
    here.sin_addr.s_addr = htonl(INADDR_LOOPBACK);
    socklen_t size = sizeof here;
    auto* address = reinterpret_cast<sockaddr*>(&here);
    if (bind(socket_, address, size) || listen(socket_, 4) || getsockname(socket_, address, &size))
        throw std::runtime_error("no port for a server");
    port_ = ntohs(here.sin_port);
    // Comes last, since serve() uses the socket and the context from its start.
    thread_ = std::thread([this] { serve(); });
}

PackageServer::~PackageServer() {
    // Wakes the thread from its poll; the accept after it fails and serve() returns. Socket and
    // context may go only after the join, as the thread uses both.
    shutdown(socket_, SHUT_RDWR);
    thread_.join();
    close(socket_);
    SSL_CTX_free(tls_);
    EVP_PKEY_free(key_);
}

void PackageServer::serve() {
    constexpr int mostRequests = 30, patience = 20'000;  // ms
    for (int i = 0; i < mostRequests; ++i) {
        pollfd waiting{socket_, POLLIN, 0};
        if (poll(&waiting, 1, patience) <= 0) return;
        const int client = accept(socket_, nullptr, nullptr);
        if (client < 0) return;
        // A read that gets nothing for 5 seconds gives up, so a silent client does not block those
        // behind it.
        const timeval limit{5, 0};
        setsockopt(client, SOL_SOCKET, SO_RCVTIMEO, &limit, sizeof limit);
        SSL* tls = SSL_new(tls_);
        SSL_set_fd(tls, client);
        if (SSL_accept(tls) == 1) answer(tls);
        SSL_free(tls);
        // SSL_free leaves the socket open, because SSL_set_fd does not hand over its ownership.
        close(client);
    }
}

void PackageServer::answer(SSL* client) {
    char request[4096];
    const int size = SSL_read(client, request, sizeof request);
    if (size <= 0) return;
    const string line(request, static_cast<std::size_t>(size));
    // In the example the name starts at 5 and the next space is at 13, which leaves the 8 letters
    // of 1001.zip.
    const string name = line.substr(5, line.find(' ', 5) - 5);  // "GET /1001.zip HTTP/1.1"
    asked += name + " ";
    if (name == endless) {
        // Without a length the client cannot know how much is coming. The 10,000 parts make some
        // 400 MB, and tookAll becomes true only if the client did not hang up before the last.
        const string part = "HTTP/1.1 200 OK\r\nConnection: close\r\n\r\n" + string(40'000, 'x');
        int parts = 0;
        while (parts < 10'000 && SSL_write(client, part.data(), static_cast<int>(part.size())) > 0) ++parts;
        tookAll = parts == 10'000;
        return;
    }
    const auto file = files.find(name);
    const string body = file == files.end() ? "" : file->second;
    string reply = file == files.end() ? "HTTP/1.1 404 Not Found\r\n" : "HTTP/1.1 200 OK\r\n";
    // The length is that of the whole body even if less follows: with 1000 bytes announced, a cut
    // or held answer sends 500.
    reply += "Connection: close\r\nContent-Length: " + std::to_string(body.size()) + "\r\n\r\n";
    reply += name == cut || name == held ? body.substr(0, body.size() / 2) : body;
    SSL_write(client, reply.data(), static_cast<int>(reply.size()));
    if (name == held) SSL_read(client, request, sizeof request);  // until it has had enough
    // A cut connection closes without the TLS farewell, in the middle of the body.
    if (name != cut) SSL_shutdown(client);
}

void PackageServer::addPackage(int number, const std::map<string, string>& entries) {
    // A package has room for 1 MiB; used tells how much of it was filled.
    std::vector<char> bytes(1 << 20);
    std::size_t used = 0;
    archive* package = archive_write_new();
    archive_write_set_format_zip(package);
    archive_write_open_memory(package, bytes.data(), bytes.size(), &used);
    for (const auto& [name, content] : entries) {
        archive_entry* entry = archive_entry_new();
        archive_entry_set_pathname(entry, name.c_str());
        archive_entry_set_size(entry, static_cast<la_int64_t>(content.size()));
        archive_entry_set_filetype(entry, content.starts_with("-> ") ? AE_IFLNK : AE_IFREG);
        // The content "-> ../a" makes a link to ../a.
        if (content.starts_with("-> ")) archive_entry_set_symlink(entry, content.c_str() + 3);
        archive_entry_set_perm(entry, 0644);
        archive_write_header(package, entry);
        archive_write_data(package, content.data(), content.size());
        archive_entry_free(entry);
    }
    // Closing writes the zip's directory of entries, so used is final only after it.
    archive_write_close(package);
    archive_write_free(package);
    sign(std::to_string(number) + ".zip", string(bytes.data(), used));
}

void PackageServer::sign(const string& name, const string& content) {
    unsigned char sum[32], signature[64];
    EVP_Digest(content.data(), content.size(), sum, nullptr, EVP_sha256(), nullptr);
    // Name and size are signed along with the sum, so the signature of one file does not fit
    // another.
    const string line = hex(sum, sizeof sum) + "  " + name + "  " + std::to_string(content.size());
    std::size_t size = sizeof signature;
    EVP_MD_CTX* signing = EVP_MD_CTX_new();
    // No digest is named, as Ed25519 takes the whole message at once and hashes it itself.
    EVP_DigestSignInit(signing, nullptr, nullptr, nullptr, key_);
    EVP_DigestSign(signing, signature, &size, reinterpret_cast<const unsigned char*>(line.data()),
                   line.size());
    EVP_MD_CTX_free(signing);
    files[name] = content;
    files[name + ".sum"] = line + "\n" + hex(signature, size) + "\n";
}

spare::UpdateSettings PackageServer::settings() const {
    unsigned char key[32];
    std::size_t size = sizeof key;
    EVP_PKEY_get_raw_public_key(key_, key, &size);
    // The address ends in a slash, ready for a name. The certificate is its own authority, since
    // it signed itself.
    return {.packages = "https://127.0.0.1:" + std::to_string(port_) + "/",
            .key = hex(key, size),
            .authority = certificate_.string()};
}
