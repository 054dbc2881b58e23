#pragma once

#include "standin/User.h"
#include "standin/keeping/Database.h"

namespace StandIn {

/// Everybody whom the stand-in knows, and the file that remembers them.
class Users {
 public:
  /// Made-up users, one for each club of the league, have keys from `kFirstMadeUpKey` on, and real users from
  /// `kFirstKey` on.
  static constexpr int kFirstMadeUpKey = 60001, kFirstKey = 70001;

  /// Throws when the file cannot be used.
  explicit Users(const std::string& file);

  /// For reading.
  const std::map<int, User>& all() const { return users_; }
  /// For changing: the user becomes part of the next `Commit`. Throws for an unknown key.
  User& Edit(int userKey);
  /// Finds the account's user, for changing; an unknown account gets a new user.
  User& EditAccount(const std::string& accountID);
  /// The users who are part of the next `Commit`.
  const std::set<int>& edited() const { return edited_; }
  /// The first user for whom `matches` is true, or null.
  const User* Find(const std::function<bool(const User&)>& matches) const;

  /// The records of one kind that belong to no user; their source file says `KEPT_IN_COMMON(Record)`.
  template <class Record>
  Commons<Record>& CommonsOf() {
    return static_cast<Commons<Record>&>(*commons_.at(keptAs<Record>));
  }
  template <class Record>
  const Commons<Record>& CommonsOf() const {
    return const_cast<Users&>(*this).CommonsOf<Record>();
  }

  /// Throws when the changes could not be written; then `RollBack` takes them back.
  void Commit();
  void RollBack();

  Database database;

 private:
  static constexpr int kNobody = 0;

  void AddMadeUpUsers();
  void LoadCommons();

  std::map<int, User> users_;
  /// Keyed by the kind of record.
  std::map<std::string_view, std::unique_ptr<CommonsBase>> commons_;
  std::map<int, User::Texts> committed_;
  std::set<int> edited_;
};

}  // namespace StandIn
