/*
 * Announces that a level has opened: Open brings up the popup, and Apply fills in the level's
 * emblem and name and plays the unlock sound. If the box doesn't come up, nothing is filled in and
 * the caller gets an empty Ref.
 */
#include "modes/season/create/SeasonNewLevelOpenBoxUI.h"

#include "app/sound/AppSound.h"
#include "app/text/TextUtility.h"
#include "engine/scene/FieldList.h"
#include "league/tables/SeasonSettingDifficultTBL.h"
#include "modes/season/widgets/SeasonCaptions.h"
#include "ui/look/AppAtlas.h"
#include "ui/screens/MainUI.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Season/SeasonNewLevelOpenBoxUI", SeasonNewLevelOpenBoxUI)

Ref<SeasonNewLevelOpenBoxUI> SeasonNewLevelOpenBoxUI::Open(int level) {
  auto box = MainUI::ActiveUI<SeasonNewLevelOpenBoxUI>(UI::SeasonNewLevelOpenBoxUI, "Season/SeasonNewLevelOpenBoxUI");
  if (box) box->Apply(level);
  return box;
}

void SeasonNewLevelOpenBoxUI::Describe(Fields& f) {
  PopupUI::Describe(f);
  FIELDS(sprite_GredeIcon, sprite_GredeIcon_Eff, label_Desc);
}

void SeasonNewLevelOpenBoxUI::Apply(int seasonLevel) {
  constexpr StringId kLevelIsOpen{911006};
  const SeasonSettingDifficult* row = SeasonSettingDifficultTBL::Find(seasonLevel);
  // Both sprites take the same icon, so they change together; a level without a table row gives
  // both an empty icon name.
  for (const Ref<Sprite>& emblem : {sprite_GredeIcon, sprite_GredeIcon_Eff})
    AppAtlas::Utility::SetGradeEmblemAtlas(emblem, row ? row->difficultIconName : "", IconSize::IconSize_128);
  UIUtil::SetLabel(label_Desc,
                   Manage::Utility::GetStringFormat(kLevelIsOpen, Season::Captions::LevelName(seasonLevel)));
  AppSound::PlayUISound(UIEffectSound::UnLock);
}
