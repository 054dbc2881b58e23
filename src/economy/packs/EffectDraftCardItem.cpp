/*
 * Fills one card of the roster listing: the card itself, its mark, the name of its place and its
 * number. Everything but the number text is set anew on each call, so an element can be used again
 * for another card.
 */
#include "economy/packs/EffectDraftCardItem.h"

#include "cards/PlayerBase.h"
#include "cards/rosters/LineupNames.h"
#include "cards/widgets/SmallCardItem.h"
#include "engine/scene/FieldList.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("EffectUI/Draft/RosterCard", EffectDraftCardItem)

void EffectDraftCardItem::Describe(Fields& f) {
  FIELDS(label_LineupPosition, label_SlotNo, label_SlotNoBG, goGoodCard, uiCard);
}

void EffectDraftCardItem::Apply(const Ptr<PlayerBase>& player, std::optional<int> index, PlayerPosition position) {
  using namespace TeamManage::Utility;
  // Limits for a zero-based index: a pitcher at 4 shows number 5 and one at 5 shows none; a batter
  // at 8 shows 9 and one at 9 shows none.
  constexpr int kStarters = 5, kBattingOrder = 9;
  bool isPitcher = player->IsPitcher();
  uiCard->Apply(player);
  UIUtil::SetActive(goGoodCard, player->isGoodCard());
  UIUtil::SetLabel(label_LineupPosition,
                   isPitcher && index ? GetLineupItemPitcherName(*index) : GetLineupItemBatterPositionName(position));
  // Only starters have a number; the bullpen and the bench have no order.
  UIUtil::SetActive(label_SlotNoBG, index && *index < (isPitcher ? kStarters : kBattingOrder));
  if (index) UIUtil::SetLabel(label_SlotNo, std::to_string(*index + 1));
}
