/*
 * Keeps a batter's counters, derives his rates from them and orders batters for lists. Rates are
 * not stored but computed through RecordCalc at each call, so they follow every change of a
 * counter. The comparators build on one another: a tie in one value is handed on to another value
 * or to the at-bats.
 */
#include "cards/records/BatterRecord.h"

#include "cards/records/RecordCalc.h"

// Cannot put a counter back to 0; Reset does that for all of them.
void BatterRecord::SetRecord(Type type, int value) {
  if (value > 0) At(record, type) = value;
}

// Sums the counters only; identity, `lineup` and `order` stay those of this record.
void BatterRecord::Add(const BatterRecord& other) {
  for (int index = 0; index < Count(record); ++index) AddRecord(Type{index}, other[index]);
}

// Also clears the place in the lineup, so that `isGamePlay` turns false. The card's identity
// stays.
void BatterRecord::Reset() {
  record = {};
  SetGamePlay(0, 0);
}

void BatterRecord::SetGamePlay(int newLineup, int newOrder) {
  lineup = newLineup;
  order = newOrder;
}

// `Bat` counts plate appearances: 5 of them with 1 walk and 1 sacrifice hit make 3 at-bats.
int BatterRecord::AB() const {
  return RecordCalc::AB(GetRecord(Bat), GetRecord(SacrificeHit), GetRecord(Balls), GetRecord(BallD));
}

int BatterRecord::HIT() const {
  return RecordCalc::HIT(GetRecord(Hit1), GetRecord(Hit2), GetRecord(Hit3), GetRecord(Homerun));
}

uint16_t BatterRecord::BSD() const { return RecordCalc::BSD(GetRecord(Balls), GetRecord(BallD)); }

float BatterRecord::AVG() const { return RecordCalc::AVG(HIT(), AB()); }

float BatterRecord::OBP() const {
  return RecordCalc::OBP(HIT(), AB(), GetRecord(Balls), GetRecord(BallD), GetRecord(SacrificeHit));
}

float BatterRecord::SLG() const {
  return RecordCalc::SLG(HIT(), AB(), GetRecord(Hit2), GetRecord(Hit3), GetRecord(Homerun));
}

// Left goes before right here, unlike in `More`, so that fewer at-bats win the tie: with 30 RBI
// each, 90 at-bats come before 100.
static int OrFewerAtBats(int order, const BatterRecord& left, const BatterRecord& right) {
  return order != 0 ? order : Compare(left.AB(), right.AB());
}

int BatterRecord::CompareByRBI(Arg left, Arg right) { return OrFewerAtBats(More(left, right, RBI), left, right); }

int BatterRecord::CompareByRuns(Arg left, Arg right) { return OrFewerAtBats(More(left, right, Runs), left, right); }

int BatterRecord::CompareByBalls(Arg left, Arg right) { return OrFewerAtBats(More(left, right, Balls), left, right); }

int BatterRecord::CompareByBallD(Arg left, Arg right) { return OrFewerAtBats(More(left, right, BallD), left, right); }

// Hits are a sum of four counters, so `More`, which compares a single one, cannot be used.
int BatterRecord::CompareByHIT(Arg left, Arg right) {
  return OrFewerAtBats(Compare(right.HIT(), left.HIT()), left, right);
}

int BatterRecord::CompareByAVG(Arg left, Arg right) {
  return OrFewerAtBats(Compare(right.AVG(), left.AVG()), left, right);
}

int BatterRecord::CompareByOBP(Arg left, Arg right) {
  return OrFewerAtBats(Compare(right.OBP(), left.OBP()), left, right);
}

int BatterRecord::CompareBySLG(Arg left, Arg right) {
  return OrFewerAtBats(Compare(right.SLG(), left.SLG()), left, right);
}

int BatterRecord::CompareByOPS(Arg left, Arg right) {
  return OrFewerAtBats(Compare(right.OPS(), left.OPS()), left, right);
}

// A tie goes to the higher slugging average, and only then to fewer at-bats, through CompareBySLG.
int BatterRecord::CompareByHomerun(Arg left, Arg right) {
  int order = More(left, right, Homerun);
  return order != 0 ? order : CompareBySLG(left, right);
}

// CompareByStealTry puts more tries first; the minus reverses it, so 10 steals in 12 tries come
// before 10 in 15.
int BatterRecord::CompareByStealSuccess(Arg left, Arg right) {
  int order = More(left, right, StealSuccess);
  return order != 0 ? order : -CompareByStealTry(left, right);
}

// Pairs compare the slot first and the order of entry second: (3, 1), (3, 2), (4, 1).
int BatterRecord::CompareByLineupNo(Arg left, Arg right) {
  return Compare(std::pair(left.lineup, left.order), std::pair(right.lineup, right.order));
}
