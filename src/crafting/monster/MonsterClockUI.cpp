#include "crafting/monster/MonsterClockUI.h"

#include "app/text/TextUtility.h"
#include "crafting/monster/MonsterManager.h"
#include "shell/AppMove.h"
#include "ui/boxes/MessageBoxUI.h"
#include "ui/boxes/MessageUI.h"
#include "ui/screens/UIUtil.h"

COMPONENT(MonsterClockUI)

void MonsterClockUI::Describe(Fields& f) { FIELD(label_Timer); }

void MonsterClockUI::OnUpdate() {
  const ExpireTimer& timer = MonsterManager::Inst().monsterEventInfo.expireTimer;
  if (timer.isExpire()) return Leave();
  UIUtil::SetLabel(label_Timer, Manage::Utility::GetStringFormat(942004, timer.days(), timer.hours(), timer.minutes(),
                                                                 timer.seconds()));
}

void MonsterClockUI::Leave() {
  if (std::exchange(hasLeft_, true)) return;
  // A question that is still open has nothing left to ask.
  MessageBoxUI::Close();
  MessageUI::Active(StringId{823710});
  AppMove::Action(100, 0);
}
