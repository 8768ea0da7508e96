#pragma once
// Reads from the drawings which pictures there are to be.

#include <string>
#include <vector>

#include "Composition.h"
#include "Store.h"

// Every group with data-picture, once for each value of its data-each. Adds a line for each that is faulty.
std::vector<PictureOrder> orderedPictures(const Drawings& drawings, const Posing& posing,
                                          std::vector<std::string>& faults);
