#pragma once

#include "standin/Users.h"

namespace StandIn {

/// What other members see of somebody.
struct Face {
  std::string name;
  uint8_t teamNo = 0, nation = 0;
  int teamPower = 0;
};

/// Members with keys from here up to `Users::kFirstMadeUpKey` are not users, but only names, which are worked out from
/// the keys.
constexpr int kFirstNameOnly = 40001;
inline bool IsNameOnly(int userKey) { return userKey >= kFirstNameOnly && userKey < Users::kFirstMadeUpKey; }
inline bool IsPerson(int userKey) { return userKey >= Users::kFirstKey; }

/// A number below `count` that looks like chance, but is always the same for that person and `kind`.
int Draw(int userKey, int kind, int count);

Face FaceOf(const Users& users, int userKey);
/// What a made-up applicant writes to the club.
std::string IntroductionOf(int userKey);
/// Returns the user whose team is shown for this member. Somebody who is only a name has none, so a made-up user's team
/// takes its place.
int PlayerFor(const Users& users, int userKey);

/// How long a made-up person has been away; 0 while they are online. They come and go by the clock.
int SecondsAway(int userKey);

}  // namespace StandIn
