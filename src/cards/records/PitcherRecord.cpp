/*
 * Keeps a pitcher's counters, derives his rates from them and orders pitchers for lists. Innings
 * exist only as outs, from which the decimal number, the text and the ERA are computed when asked
 * for. The comparators defined here settle ties through OrMoreOuts.
 */
#include "cards/records/PitcherRecord.h"

#include "cards/records/RecordCalc.h"

// Unlike in BatterRecord, 0 is stored, so a counter can be set back to it.
void PitcherRecord::SetRecord(Type type, int value) {
  if (value >= 0) At(record, type) = value;
}

// Leaves `order` and the card's identity alone; only the counters are summed.
void PitcherRecord::Add(const PitcherRecord& other) {
  for (int index = 0; index < Count(record); ++index) AddRecord(Type{index}, other[index]);
}

// Clears the counters but not `order`, so `isGamePlay` keeps its answer.
void PitcherRecord::Reset() { record = {}; }

float PitcherRecord::Inning() const { return RecordCalc::Inning(GetRecord(Outs)); }

std::string PitcherRecord::InningString() const { return RecordCalc::InningString(GetRecord(Outs)); }

uint16_t PitcherRecord::BSD() const { return RecordCalc::BSD(GetRecord(Balls), GetRecord(BallD)); }

// Works on outs, not on Inning, and so avoids the rounding of thirds.
float PitcherRecord::ERA() const { return RecordCalc::ERA(GetRecord(PRuns), GetRecord(Outs)); }

float PitcherRecord::OBA() const { return RecordCalc::OBA(GetRecord(PHit), GetRecord(OpponentBat)); }

// Counts `Balls` but not `BallD`, whereas BSD adds up both.
float PitcherRecord::WHIP() const { return RecordCalc::WHIP(GetRecord(Balls), GetRecord(PHit), Inning()); }

// Any order already found stands; the outs matter only when it is 0.
static int OrMoreOuts(int order, const PitcherRecord& left, const PitcherRecord& right) {
  return order != 0 ? order : PitcherRecord::CompareByOuts(left, right);
}

int PitcherRecord::CompareByWin(Arg left, Arg right) { return OrMoreOuts(More(left, right, Win), left, right); }

int PitcherRecord::CompareByHold(Arg left, Arg right) { return OrMoreOuts(More(left, right, Hold), left, right); }

int PitcherRecord::CompareBySave(Arg left, Arg right) { return OrMoreOuts(More(left, right, Save), left, right); }

int PitcherRecord::CompareByPStrikeOut(Arg left, Arg right) {
  return OrMoreOuts(More(left, right, PStrikeOut), left, right);
}

int PitcherRecord::CompareByQS(Arg left, Arg right) { return OrMoreOuts(More(left, right, QS), left, right); }

int PitcherRecord::CompareByCG(Arg left, Arg right) { return OrMoreOuts(More(left, right, CG), left, right); }

int PitcherRecord::CompareBySHO(Arg left, Arg right) { return OrMoreOuts(More(left, right, SHO), left, right); }

// For this and the next two, lower is better, so left is passed before right: 2.50 precedes 3.10.
int PitcherRecord::CompareByERA(Arg left, Arg right) {
  return OrMoreOuts(Compare(left.ERA(), right.ERA()), left, right);
}

int PitcherRecord::CompareByOBA(Arg left, Arg right) {
  return OrMoreOuts(Compare(left.OBA(), right.OBA()), left, right);
}

int PitcherRecord::CompareByWHIP(Arg left, Arg right) {
  return OrMoreOuts(Compare(left.WHIP(), right.WHIP()), left, right);
}
