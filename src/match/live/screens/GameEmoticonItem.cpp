#include "match/live/screens/GameEmoticonItem.h"

#include "app/sound/AppSound.h"
#include "match/live/VersusEmoticonTBL.h"
#include "match/presentation/GameUISetting.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("GamePlay/Item/Emoticon", GameEmoticonItem)

void GameEmoticonItem::Describe(Fields& f) {
  FIELD(texture_Icon);
  METHOD(OnClickEvent);
  METHOD(OnClickSound);
}

void GameEmoticonItem::Apply(const EmoticonData* data) {
  SetActive(data != nullptr);
  if (!data) return;
  emoticonID = data->ID;
  UIUtil::SetTexture(texture_Icon, GameUISetting::GetEmoticonTexture(data->spriteName));
}

void GameEmoticonItem::OnClickSound() { AppSound::PlayUISound(UIEffectSound::MenuSelect); }
