#pragma once

namespace Club {

/// The clubs that hold the stadiums.
// Partial: only its place in the club's manager.
struct MainInfo {};

}  // namespace Club
