/*
 * Fills the box for one card: the main facts first, then a panel of grades for batters and one for
 * pitchers, of which the card's role leaves one visible.
 */
#include "cards/widgets/PlayerInfoBoxUI.h"

#include "cards/PlayerBase.h"
#include "cards/resources/CardUtility.h"
#include "cards/widgets/PlayerBaseUI.h"
#include "engine/layout/Template.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("TeamManage/PlayerInfoBoxUI", PlayerInfoBoxUI)

namespace {

template <class Grades>
void ShowGrades(Ref<Grades>& grades, const Ref<Object>& root, std::string_view path, const Ptr<PlayerBase>& card,
                bool isShown) {
  // The panel is made from its template on first use and kept in `grades`, so later cards reuse
  // it.
  if (!grades) grades = UIUtil::GetFromTemplate<Grades>(root, LoadTemplate(path));
  if (!grades) return;
  grades->SetActive(isShown);
  // The hidden panel gets the card as well; only its visibility depends on the role.
  grades->Apply(card);
}

}  // namespace

void PlayerInfoBoxUI::Describe(Fields& f) {
  FIELDS(uiPlayerBase, goRootBatterPosRank, goRootPitchRank, uiPositionRank, uiPitchRank);
}

void PlayerInfoBoxUI::Apply(const Ptr<PlayerBase>& card) {
  if (card) {
    if (uiPlayerBase) uiPlayerBase->Apply(card);
    ShowGrades(uiPositionRank, goRootBatterPosRank, "Frame/BatterPosRankFrameUI", card, !card->isPitcher());
    ShowGrades(uiPitchRank, goRootPitchRank, "Frame/PitchRankFrameUI", card, card->isPitcher());
  }
  Card::Utility::AllSetPlayerCardIconAtlas(object());
}
