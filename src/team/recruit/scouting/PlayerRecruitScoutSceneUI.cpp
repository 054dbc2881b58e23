#include "team/recruit/scouting/PlayerRecruitScoutSceneUI.h"

#include "app/sound/AppSound.h"
#include "engine/scene/FieldList.h"
#include "team/recruit/scouting/report/ScoutPlayerBoxUI.h"
#include "team/recruit/scouting/send/ScoutSendBoxUI.h"
#include "ui/bars/MainTopUI.h"

TEMPLATE("PlayerRecruit/PlayerRecruitScoutSceneUI", PlayerRecruitScoutSceneUI)

void PlayerRecruitScoutSceneUI::Describe(Fields& f) {
  FIELDS(uiScoutSendBox, uiScoutPlayerBox);
  METHOD(OnClickRefreshReport);
}

void PlayerRecruitScoutSceneUI::Init() {
  uiScoutSendBox->onClickScout = {this, [this](int scoutKind) {
                                    AppSound::PlayUISound(UIEffectSound::Ok);
                                    onClickScout(scoutKind);
                                  }};
  uiScoutPlayerBox->onClickRecruit = {this, [this](int playerIndex) {
                                        AppSound::PlayUISound(UIEffectSound::Ok);
                                        onClickRecruit(playerIndex);
                                      }};
}

void PlayerRecruitScoutSceneUI::ShowScouters(const ScoutManager& scouts) {
  uiScoutPlayerBox->SetActive(false);
  uiScoutSendBox->SetActive(true);
  uiScoutSendBox->Apply(scouts);
  MainTopUI::SetGuideButton(true);
}

void PlayerRecruitScoutSceneUI::ShowReport(const Scouter& scouter) {
  uiScoutSendBox->SetActive(false);
  uiScoutPlayerBox->SetActive(true);
  uiScoutPlayerBox->Apply(scouter);
  MainTopUI::SetGuideButton(false);
}

void PlayerRecruitScoutSceneUI::OnClickRefreshReport() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  onClickRefreshReport();
}
