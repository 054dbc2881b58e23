#include "cards/widgets/BackCardItem.h"

#include "cards/PlayerBase.h"
#include "cards/resources/CardUtility.h"
#include "cards/widgets/PlayerBaseUI.h"
#include "cards/widgets/PlayerInMatch.h"
#include "engine/layout/Template.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("PlayerCard/BackCard", BackCardItem)

namespace {

template <class View>
void MakeOnce(Ref<View>& view, const Ref<Object>& root, std::string_view path) {
  if (!view) view = UIUtil::GetFromTemplate<View>(root, LoadTemplate(path));
}

}  // namespace

void BackCardItem::Describe(Fields& f) {
  PlayerCardFace::Describe(f);
  FIELDS(goSkillActiveGroup, goSkillNullGroup, goRootBatterPosRank, goRootPitchRank, label_SkillName, label_SkillGrade,
         sprite_SkillGrade, uiPlayerStat, uiPitcherPositionRank);
}

void BackCardItem::SetLockActive(bool isActive, bool) {
  Card::Utility::SetCardIcon(sprite_Lock, Card::Utility::GetLockIconName(isActive, false));
}

void BackCardItem::SetCardBG(const Ptr<PlayerBase>& player) {
  Card::Utility::SetCardBackBG(sprite_CardBG, Card::Utility::GetBackBG(*player));
}

template <class Source>
void BackCardItem::DrawFigures(const Source& source, bool isPitcher) {
  if (auto unit = unit_PlayerBase()) {
    unit->SetPlayerStat(source);
    unit->SetBatterPositionRank(source);
    unit->SetPitcherPositionRank(source);
    unit->SetPitchRank(source);
  }
  MakeOnce(uiBatterPositionRank, goRootBatterPosRank, "Frame/BatterPosRankFrameUI");
  MakeOnce(uiPitchRank, goRootPitchRank, "Frame/PitchRankFrameUI");
  bool isPlain = !playerBase->IsAwakening();
  if (uiPlayerStat) uiPlayerStat->SetTypes(Unit::PairedStats(isPitcher));
  Unit::FillIf(uiPlayerStat, isPlain, source);
  Unit::FillIf(uiBatterPositionRank, isPlain && !isPitcher, playerBase);
  Unit::FillIf(uiPitcherPositionRank, isPlain && isPitcher, playerBase);
  Unit::FillIf(uiPitchRank, isPlain && isPitcher, source);
}

void BackCardItem::DrawSide(const PlayerInMatch* inMatch) {
  inMatch ? DrawFigures(*inMatch, inMatch->isPitcher) : DrawFigures(playerBase, playerBase->isPitcher());
  SetSkillInfo();
  SetCardBG(playerBase);
}

void BackCardItem::SetSkillInfo() {
  Unit::UnitSub::SkillLine line{goSkillActiveGroup, goSkillNullGroup, label_SkillName, sprite_SkillGrade,
                                label_SkillGrade};
  playerBase->IsAwakening() ? line.Reset() : line.Show(playerBase->skillUID);
}
