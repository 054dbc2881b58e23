/*
 * Replaces the title background with a new copy for the given language, destroying the previous
 * copy first so that repeated calls don't pile up backgrounds.
 */
#include "shell/login/LoginEffectBase.h"

#include "engine/scene/FieldList.h"

COMPONENT(LoginEffectBase)

void LoginEffectBase::Describe(Fields& f) { FIELDS(go_Kor, go_Eng); }

void LoginEffectBase::SetEffectBg(const Ref<Object>& parent, GameSetting::LANGUAGE language) {
  Destroy(backGround);
  backGround = Instantiate(language == GameSetting::LANGUAGE::KOR ? go_Kor : go_Eng, parent);
  if (!backGround) return;
  backGround->SetSiblingIndex(0);
  backGround->SetActive(true);
}
