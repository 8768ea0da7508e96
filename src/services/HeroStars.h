#pragma once
// Raising heroes: from star s to the next one costs 2 x s of the stars that battles bring. A reset gives all
// of them back for diamonds.

#include <string>

namespace HeroStars {
inline constexpr int most = 5;

int nextCosts(const std::string& hero);
// Whether the hero is owned, has room for a star, and the player can pay for it.
bool canRaise(const std::string& hero);
int spentOn(const std::string& hero);
// Whether the player is to be shown how a hero gets a star. Where the first level brought too few, that is
// after the second.
bool isFirstToBeShown();

// Both give false, and change nothing, when the player cannot pay.
bool raise(const std::string& hero);
bool reset(const std::string& hero);
}  // namespace HeroStars
