#include "standin/User.h"

#include "standin/keeping/KeptAsJson.h"

namespace StandIn {

User::User(int userKey) : userKey(userKey) {
  for (const Subject::Kind* kind = Subject::Kind::first; kind; kind = kind->next) subjects_[kind->name] = kind->make();
}

User::Texts User::Save() const {
  Texts texts{{"Account", ToText<Account>(*this)}};
  for (const auto& [name, subject] : subjects_) texts.emplace(name, subject->Save());
  return texts;
}

void User::Load(const Texts& texts) {
  auto textOf = [&](const std::string& name) { return texts.contains(name) ? texts.at(name) : ""; };
  static_cast<Account&>(*this) = FromText<Account>(textOf("Account"));
  for (const auto& [name, subject] : subjects_) subject->Load(textOf(std::string(name)));
}

}  // namespace StandIn
