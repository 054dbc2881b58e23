#pragma once

namespace StandIn {

class User;

/// The first three are the roster's manager and coaches.
void HireStaff(User& user, int count);

}  // namespace StandIn
