/*
 * Shows one medal per leader board: each badge reads the player's place on its own board from the
 * same `PlayerRecRank`, and hides itself if there is none.
 */
#include "team/widgets/TitleHolderUI.h"

#include "app/text/TextUtility.h"
#include "cards/records/PlayerRecRank.h"
#include "engine/scene/FieldList.h"
#include "ui/screens/UIUtil.h"

namespace Unit {

COMPONENT(TitleHolderUI)

void TitleHolderUnitUI::Describe(Fields& f) { FIELDS(enum_Type, gameObject, label_Rank, sprite_Rank); }

void TitleHolderUnitUI::Apply(const PlayerRecRank& rank) const {
  constexpr StringId kPlace{900414};
  // Indexed by place - 1, so place 3 takes {152, 109, 75}; places 4 and 5 share one colour.
  static constexpr std::array<UIColor, 5> kMedals{
      {{224, 169, 77}, {192, 210, 226}, {152, 109, 75}, {153, 157, 165}, {153, 157, 165}}};
  int place = rank.GetRanking(enum_Type);
  UIUtil::SetActive(gameObject, place > 0);
  UIUtil::SetLabel(label_Rank, Manage::Utility::GetStringFormat(kPlace, place));
  UIUtil::SetColor(sprite_Rank, AtOrEmpty(kMedals, place - 1));
}

void TitleHolderUI::Describe(Fields& f) { FIELD(titleHolders); }

void TitleHolderUI::Apply(const PlayerRecRank& rank) {
  for (const TitleHolderUnitUI& badge : titleHolders) badge.Apply(rank);
}

}  // namespace Unit
