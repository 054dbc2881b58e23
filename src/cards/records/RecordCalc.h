#pragma once

/// Turns counters into the rates and texts shown for batters and pitchers. A rate whose divisor is 0, such as an
/// average without at-bats, is 0.
namespace RecordCalc {

int AB(int plateAppearances, int sacrifices, int walks, int hitByPitch);
int HIT(int singles, int doubles, int triples, int homeruns);
uint16_t BSD(int walks, int hitByPitch);
float AVG(int hits, int atBats);
float OBP(int hits, int atBats, int walks, int hitByPitch, int sacrifices);
float SLG(int hits, int atBats, int doubles, int triples, int homeruns);
inline float OPS(float onBase, float slugging) { return onBase + slugging; }

float Inning(int outs);
/// "7", "2/3" or "7 1/3".
std::string InningString(int outs);
float ERA(int runs, int outs);
float OBA(int hits, int battersFaced);
float WHIP(int walks, int hits, float innings);

}  // namespace RecordCalc
