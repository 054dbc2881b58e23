/*
 * Holds the formulas behind the records, as functions without state that take plain counters. The
 * divisions go through Rate, which deals with a divisor of 0.
 */
#include "cards/records/RecordCalc.h"

namespace RecordCalc {

// Takes floats so that integer counters are converted before the division and keep their fraction.
static float Rate(float part, float whole) { return whole == 0 ? 0 : part / whole; }

int AB(int plateAppearances, int sacrifices, int walks, int hitByPitch) {
  // Stays at 0 if the deductions exceed the plate appearances.
  return std::max(0, plateAppearances - (sacrifices + walks + hitByPitch));
}

int HIT(int singles, int doubles, int triples, int homeruns) { return singles + doubles + triples + homeruns; }

uint16_t BSD(int walks, int hitByPitch) { return static_cast<uint16_t>(walks + hitByPitch); }

float AVG(int hits, int atBats) { return Rate(hits, atBats); }

float OBP(int hits, int atBats, int walks, int hitByPitch, int sacrifices) {
  return Rate(hits + walks + hitByPitch, atBats + walks + hitByPitch + sacrifices);
}

float SLG(int hits, int atBats, int doubles, int triples, int homeruns) {
  // `hits` already counts one base for every hit, so only the extra bases are added: 4 hits with a
  // double and a homerun in 10 at-bats give (4 + 1 + 3) / 10 = 0.8.
  return Rate(hits + doubles + 2 * triples + 3 * homeruns, atBats);
}

float Inning(int outs) { return Rate(outs, 3); }

std::string InningString(int outs) {
  // Whole innings have no fraction, and 0 outs give "0".
  if (outs % 3 == 0) return std::to_string(outs / 3);
  return outs < 3 ? Format("{0}/3", outs % 3) : Format("{0} {1}/3", outs / 3, outs % 3);
}

// Nine innings are 27 outs: 3 runs in 18 outs make 4.5.
float ERA(int runs, int outs) { return Rate(27.f * runs, outs); }

float OBA(int hits, int battersFaced) { return Rate(hits, battersFaced); }

float WHIP(int walks, int hits, float innings) { return Rate(walks + hits, innings); }

}  // namespace RecordCalc
