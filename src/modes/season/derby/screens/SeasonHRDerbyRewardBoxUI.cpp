#include "modes/season/derby/screens/SeasonHRDerbyRewardBoxUI.h"

#include "app/text/TextUtility.h"
#include "engine/scene/FieldList.h"
#include "modes/results/rewards/MatchRewardViewFrameUI.h"
#include "modes/season/SeasonManager.h"
#include "modes/season/tables/SeasonHomerunTables.h"
#include "ui/lists/ScrollViewUI.h"
#include "ui/screens/MainUI.h"

TEMPLATE("Season/SeasonHRDerbyRewardBoxUI", SeasonHRDerbyRewardBoxUI)

static void Show(MatchRewardViewFrameUI& frame, const Text& title, const ItemUnit& item, const UIResc& icon) {
  frame.ApplyItem({}, item);
  frame.SetTitle(title);
  frame.SetItemIcon(item, nullptr, icon);
}

void SeasonHRDerbyRewardBoxUI::Open() {
  if (auto box =
          MainUI::ActiveUI<SeasonHRDerbyRewardBoxUI>(UI::SeasonHRDerbyRewardBoxUI, "Season/SeasonHRDerbyRewardBoxUI"))
    box->Apply(SeasonManager::Inst().seasonLevel());
}

void SeasonHRDerbyRewardBoxUI::Describe(Fields& f) {
  PopupUI::Describe(f);
  FIELDS(frame_rewards, sv_slots);
}

void SeasonHRDerbyRewardBoxUI::Apply(int level) {
  constexpr StringId kHomeRuns{911729};
  using Places = SeasonHomerunResultRewardTBL;
  for (int place = 0; place < Count(frame_rewards); ++place)
    Show(*frame_rewards[place], StringId{911725 + place}, Places::GetRoundReward(level, Places::kWinner - place),
         "Item/ItemIconUI_128");
  sv_slots->MakeGameObjectPool(5, 2);
  sv_slots->RemoveAll();
  for (const SeasonHomerunReward* step : SeasonHomerunNumberRewardTBL::GetData(level))
    Show(*sv_slots->AddItem<MatchRewardViewFrameUI>(), Manage::Utility::GetStringFormat(kHomeRuns, step->number),
         step->item, "Item/ItemIconUI_64");
  sv_slots->ResetPosition();
}
