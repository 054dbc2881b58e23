#include "modes/versus/widgets/EffectVersusGrade.h"

#include "engine/ui/ClipPlayer.h"
#include "modes/versus/VersusInfo.h"
#include "ui/screens/MainUI.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("EffectUI/EffectVersusGrade", EffectVersusGrade)

Ref<EffectVersusGrade> EffectVersusGrade::Open(const VersusInfo& info, Type type) {
  Ref<EffectVersusGrade> effect = MainUI::ActiveUI<EffectVersusGrade>(UI::VersusGrade, "EffectUI/EffectVersusGrade");
  effect->uiPrevRankGrade.Apply(info.oldGrade(), 0);
  effect->uiCurrRankGrade.Apply(info.nowGrade(), 0);
  UIUtil::SetLabel(effect->label_Desc, StringId{type == Type::Up ? 913036 : 913037});
  effect->anim->Play(NameOf(type));
  return effect;
}

void EffectVersusGrade::Close() { MainUI::RemoveUI(UI::VersusGrade); }

void EffectVersusGrade::Describe(Fields& f) { FIELDS(uiPrevRankGrade, uiCurrRankGrade, label_Desc, anim); }

bool EffectVersusGrade::isPlaying() const { return anim->IsPlaying(); }
