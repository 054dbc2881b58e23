#pragma once

namespace StandIn {

class User;

/// Gives the user these managers and coaches; the first three become the roster's manager and coaches.
void HireStaff(User& user, const std::vector<int>& staffIDs);

}  // namespace StandIn
