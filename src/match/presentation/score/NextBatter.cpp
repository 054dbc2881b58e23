/*
 * Shows a batter's card and a line of text with his place in the order and his hits and at-bats.
 */
#include "match/presentation/score/NextBatter.h"

#include "app/text/TextUtility.h"
#include "cards/records/BatterRecord.h"
#include "cards/widgets/CardUI.h"
#include "engine/scene/FieldList.h"
#include "match/actors/Player.h"
#include "match/presentation/widgets/TeamDisplay.h"
#include "ui/screens/UIUtil.h"

void NextBatter::Describe(Fields& f) { FIELDS(smallCardItem, label_Record); }

void NextBatter::Apply(const Match::Player& batter) const {
  constexpr StringId kOrderWord{910019};
  Match::TeamDisplay::ShowCard(smallCardItem, batter);
  Ptr<BatterRecord> today = batter.batterRec();
  // Index 3 with 2 hits in 4 at-bats gives "4", the order word and "(2/4)". Without a record it
  // shows 0/0.
  UIUtil::SetLabel(label_Record,
                   Format("{0}{1}({2}/{3})", batter.batterIdx() + 1, Manage::Utility::GetString(kOrderWord),
                          today ? today->HIT() : 0, today ? today->AB() : 0));
}
