/*
 * Finds the motions of created players by form code, or by position, form number and hand.
 * Look-ups for the user's choice skip the forms below `kFirstChoosable`. Those that take hands
 * read the hand from the form code, except the longer `GetMotionPath`, which relies on each
 * left-handed row standing right after its right-handed one.
 */
#include "cards/myplayer/MyPlayerPositionFormDataTBL.h"

TABLE(MyPlayerPositionFormDataTBL)

bool MyPlayerPositionFormData::isChoosable() const {
  return playerForm >= MyPlayerPositionFormDataTBL::kFirstChoosable;
}

// For pitchers the last two digits mean left from 50 up, for fielders from 2 up: a pitcher's code
// 150 is left-handed and 149 right-handed, while a fielder's 101 is right-handed and 102
// left-handed.
bool MyPlayerPositionFormData::isLeft() const {
  int hand = subSection % 100;
  return playerPosition == MyPlayerBase::kPitcher ? hand > 49 : hand > 1;
}

bool MyPlayerPositionFormData::Suits(MyPlayerBase::PitcherType pitcherHand, MyPlayerBase::BatterType batterHand) const {
  // Only the hand that matters for the position is compared. Any value other than LEFT takes the
  // right-handed rows.
  bool wantsLeft = playerPosition == MyPlayerBase::kPitcher ? pitcherHand == MyPlayerBase::PitcherType::LEFT
                                                            : batterHand == MyPlayerBase::BatterType::LEFT;
  return isLeft() == wantsLeft;
}

MyPlayerPositionFormData MyPlayerPositionFormDataTBL::ReadRow(const Row& row) {
  return {row.Int(0), row.Int(1), row.Int(2), row.Text(3), row.StringId(4)};
}

const MyPlayerPositionFormData* MyPlayerPositionFormDataTBL::FindForm(int position, int formCode) {
  return FindRow([&](const auto& row) {
    return row.isChoosable() && row.playerPosition == position && row.subSection == formCode;
  });
}

StringId MyPlayerPositionFormDataTBL::GetChoiceStringID(int position, int formCode) {
  const auto* form = FindForm(position, formCode);
  return form ? form->stringNum : StringId{-1};
}

std::string MyPlayerPositionFormDataTBL::GetMotionPath(int position, int formCode) {
  const auto* form = FindForm(position, formCode);
  return form ? form->subSectionID : "";
}

int MyPlayerPositionFormDataTBL::GetDefaultConvertFromID(int position, int formCode) {
  const auto* form = FindForm(position, formCode);
  // Form 4 becomes 1 and form 6 becomes 3.
  return form ? form->playerForm - kFirstChoosable + 1 : -1;
}

int MyPlayerPositionFormDataTBL::GetDataCount(int position, PitcherType pitcherHand, BatterType batterHand) {
  return std::ranges::count_if(Rows(), [&](const auto& row) {
    return row.isChoosable() && row.playerPosition == position && row.Suits(pitcherHand, batterHand);
  });
}

std::vector<StringId> MyPlayerPositionFormDataTBL::GetStringID(int position) {
  std::vector<StringId> names;
  int lastForm = 0;
  for (const auto& row : Rows()) {
    // Both hands' rows of a form share its number and stand together, so comparing with the last
    // form drops the second: forms 4, 4, 5, 5 give two names. The initial 0 is below every
    // choosable form, so the first row is kept.
    if (!row.isChoosable() || row.playerPosition != position || row.playerForm == lastForm) continue;
    lastForm = row.playerForm;
    names.push_back(row.stringNum);
  }
  return names;
}

const MyPlayerPositionFormData* MyPlayerPositionFormDataTBL::GetDataIndex(int position, int index, int startNumber,
                                                                          PitcherType pitcherHand,
                                                                          BatterType batterHand) {
  return FindRow([&](const auto& row) {
    // `index` counts from 0 if `startNumber` is the first form: index 2 with start 4 looks for
    // form 6.
    return row.isChoosable() && row.playerPosition == position && row.playerForm == index + startNumber &&
           row.Suits(pitcherHand, batterHand);
  });
}

std::vector<StringId> MyPlayerPositionFormDataTBL::PitcherHandStringID() {
  std::vector<StringId> names;
  for (const auto& row : Rows()) {
    bool isPitchers = row.isChoosable() && row.playerPosition == MyPlayerBase::kPitcher;
    // Here neighbours are compared by name, not by form number. A name that returns later in the
    // table is listed again.
    if (isPitchers && (names.empty() || names.back() != row.stringNum)) names.push_back(row.stringNum);
  }
  return names;
}

const MyPlayerPositionFormData* MyPlayerPositionFormDataTBL::GetMotionPath(int position, int motionType,
                                                                           PitcherType pitcherHand,
                                                                           BatterType batterHand) {
  const auto* right =
      FindRow([&](const auto& row) { return row.playerPosition == position && row.playerForm == motionType; });
  if (!right) return nullptr;
  bool isLeft = position == MyPlayerBase::kPitcher ? pitcherHand != PitcherType::RIGHT : batterHand == BatterType::LEFT;
  // The first row of the form is the right-handed one. `isLeft` adds 0 or 1, so row 6 leads to row
  // 7 for a left-hander; the index check covers a form in the table's last row.
  int place = right - Rows().data() + isLeft;
  return HasIndex(Rows(), place) ? &Rows()[place] : nullptr;
}
