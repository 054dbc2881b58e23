#pragma once

#include "standin/Users.h"

namespace StandIn {

/// What other members see of somebody.
struct Face {
  std::string name;
  uint8_t teamNo = 0, nation = 0;
  int teamPower = 0;
};

/// Members who are only names, worked out from their keys; users' keys lie above.
constexpr int kFirstNameOnly = 40001;
inline bool IsNameOnly(int userKey) { return userKey >= kFirstNameOnly && userKey < Users::kFirstMadeUpKey; }
inline bool IsPerson(int userKey) { return userKey >= Users::kFirstKey; }

/// What chance gives a made-up person: below `count`, and always the same for one `kind`.
int Draw(int userKey, int kind, int count);

Face FaceOf(const Users& users, int userKey);
/// What a made-up applicant writes to the club.
std::string IntroductionOf(int userKey);
/// The made-up user who plays for somebody who is only a name.
int PlayerFor(const Users& users, int userKey);

/// Made-up people come and go by the clock: 0 while he is there, else the seconds since.
int SecondsAway(int userKey);

}  // namespace StandIn
