#pragma once

namespace StandIn {

class User;

/// The first three are the roster's manager and coaches.
void HireStaff(User& user, const std::vector<int>& staffIDs);

}  // namespace StandIn
