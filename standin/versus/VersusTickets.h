#pragma once

namespace StandIn {

class Peers;
class User;
struct VersusRecord;

/// A user's tickets for ranked matches: free ones, which come back with time, and those in their inventory. No free
/// ticket comes back while the user has the full number, counting both kinds.
class VersusTickets {
 public:
  /// Adds the free tickets that are due by now.
  VersusTickets(Peers& peers, int userKey);

  int count() const;
  int secondsToNext() const;
  /// Spends a free ticket or, if there is none, one from the inventory.
  void Spend();

 private:
  bool isFull() const;

  User& user_;
  VersusRecord& record_;
};

}  // namespace StandIn
