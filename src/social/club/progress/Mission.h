#pragma once

namespace Club {

/// The club's missions of the day and of the week.
// Partial: only its place in the club's manager.
struct Mission {};

}  // namespace Club
