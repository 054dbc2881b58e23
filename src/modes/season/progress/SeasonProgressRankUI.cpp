/*
 * Shows the pennant standings or the post-season page, building each when first needed and reusing
 * it later.
 */
#include "modes/season/progress/SeasonProgressRankUI.h"

#include "engine/layout/Template.h"
#include "modes/season/SeasonManager.h"
#include "modes/season/postseason/SeasonPostSeasonProgressRankUI.h"
#include "modes/season/progress/SeasonPennantRaceProgressRankUI.h"
#include "ui/screens/UIUtil.h"

COMPONENT(SeasonProgressRankUI)

void SeasonProgressRankUI::Apply() {
  auto show = [this]<class T>(Ref<T>& tab, const char* path) {
    if (!tab) tab = MakeUI<T>(object(), path);
    tab->SetActive(true);
    tab->Apply();
  };
  // Both are hidden first, since the race may have ended after the last call and left the other
  // page showing. Either may still be unbuilt.
  UIUtil::SetActive(ProgressRankUI, false);
  UIUtil::SetActive(ProgressPostRankUI, false);
  if (SeasonManager::Inst().isPennantRace())
    return show(ProgressRankUI, "Season/SeasonProgressBoxUI/PennantRankUI_ForQSL");
  show(ProgressPostRankUI, "Season/SeasonProgressBoxUI/PostSeasonRankUI_ForQSL");
}
