#include "shell/login/LoginEffectBase.h"

COMPONENT(LoginEffectBase)

void LoginEffectBase::Describe(Fields& f) {
  FIELD(go_Kor);
  FIELD(go_Eng);
}

void LoginEffectBase::SetEffectBg(const Ref<Object>& parent, GameSetting::LANGUAGE language) {
  Destroy(backGround);
  backGround = Instantiate(language == GameSetting::LANGUAGE::KOR ? go_Kor : go_Eng, parent);
  if (!backGround) return;
  backGround->SetSiblingIndex(0);
  backGround->SetActive(true);
}
