#include "standin/Users.h"

#include "standin/account/NewTeam.h"
#include "standin/club/Clubs.h"
#include "standin/trophies/Trophies.h"

namespace StandIn {
namespace {

/// The name under which the file keeps a record that belongs to no user.
std::string NameInFile(std::string_view kind, int key) { return Format("{0} {1}", kind, key); }

}  // namespace

Users::Users(const std::string& file) : database(file) {
  for (Database::Row& row : database.ReadAll()) committed_[row.userKey][row.subject] = std::move(row.text);
  LoadCommons();
  for (const auto& [key, texts] : committed_) {
    if (key != kNobody) users_.try_emplace(key, key).first->second.Load(texts);
  }
  users_.try_emplace(kFirstKey, kFirstKey);
  AddMadeUpUsers();
}

void Users::LoadCommons() {
  for (auto* kind = CommonsBase::Kind::first; kind; kind = kind->next) commons_[kind->name] = kind->make();
  for (const auto& [subject, text] : committed_[kNobody]) {
    auto words = Words(subject);
    auto kind = commons_.find(At(words, 0));
    if (kind != commons_.end()) kind->second->Load(ParseInt(At(words, 1)), text);
  }
}

void Users::AddMadeUpUsers() {
  constexpr const char* kNames[] = {"Champions", "Red Tails",  "High Heat",  "Long Ball",  "Ice Cutters",
                                    "Moonshots", "Bee Liners", "Deep Water", "Hot Corner", "Night Game"};
  // No new team begins with any of these managers and coaches. Otherwise both sides of a match could have the same
  // ones.
  const std::vector<int> kStaffs[] = {{40, 42, 44}, {41, 43, 45}, {46, 51, 52}, {47, 53, 54}};
  for (int club = 1; const char* name : kNames) {
    int key = kFirstMadeUpKey + club - 1;
    auto [entry, isNew] = users_.try_emplace(key, key);
    if (isNew) {
      entry->second.FieldTeam(name, club, club);
      HireStaff(entry->second, kStaffs[key % std::size(kStaffs)]);
      entry->second.Of<Trophies>().Stock(club, 14);
      entry->second.clubKey = kNightOwls;
    }
    ++club;
  }
}

User& Users::Edit(int userKey) {
  auto found = users_.find(userKey);
  if (found == users_.end()) throw GameError(Format("there is no user {0}", userKey));
  // A made-up user is not in the file before their first change. Their state is noted here, in case that change has to
  // be rolled back.
  if (userKey < kFirstKey && !committed_.contains(userKey)) committed_[userKey] = found->second.Save();
  edited_.insert(userKey);
  return found->second;
}

User& Users::EditAccount(const std::string& accountID) {
  if (accountID.empty()) throw GameError("an account needs an id");
  const User* user = Find([&](const User& it) { return it.accountID == accountID; });
  if (!user) user = Find([](const User& it) { return it.userKey >= kFirstKey && it.accountID.empty(); });
  int key = user ? user->userKey : users_.rbegin()->first + 1;
  users_.try_emplace(key, key).first->second.accountID = accountID;
  return Edit(key);
}

const User* Users::Find(const std::function<bool(const User&)>& matches) const {
  auto* entry = FindIf(users_, [&](const auto& it) { return matches(it.second); });
  return entry ? &entry->second : nullptr;
}

void Users::Commit() {
  std::vector<Database::Row> changed;
  for (int key : edited_) {
    User::Texts texts = users_.at(key).Save();
    if (texts == committed_[key]) continue;
    for (auto& [subject, text] : texts) changed.push_back({key, subject, std::move(text)});
  }
  for (const auto& [kind, records] : commons_) {
    for (int key : records->edited) {
      Database::Row row{kNobody, NameInFile(kind, key), records->Save(key)};
      if (row.text != committed_[kNobody][row.subject]) changed.push_back(std::move(row));
    }
  }
  if (!changed.empty()) database.Write(changed);
  for (Database::Row& row : changed) committed_[row.userKey][row.subject] = std::move(row.text);
  edited_.clear();
  for (const auto& [kind, records] : commons_) records->edited.clear();
}

void Users::RollBack() {
  for (const auto& [kind, records] : commons_) {
    for (int key : std::exchange(records->edited, {})) records->Load(key, committed_[kNobody][NameInFile(kind, key)]);
  }
  for (int key : std::exchange(edited_, {})) users_.at(key).Load(committed_[key]);
}

}  // namespace StandIn
