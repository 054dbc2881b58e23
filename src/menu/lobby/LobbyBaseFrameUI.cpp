#include "menu/lobby/LobbyBaseFrameUI.h"

#include "app/tables/common/CommonMainBannerTBL.h"
#include "economy/events/BannerUI.h"
#include "engine/layout/Template.h"
#include "engine/scene/FieldList.h"
#include "engine/services/Platform.h"
#include "platform/publisher/VaspManager.h"
#include "ui/boxes/MessageUI.h"
#include "ui/links/AppMove.h"
#include "ui/screens/SceneUnitUI.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("BoxUI/LobbyBaseFrameRC", LobbyBaseFrameRC)
COMPONENT(LobbyBaseFrameUI)

void LobbyBaseFrameRC::Describe(Fields& f) { FIELDS(Title, bannerUI, uiSceneUnit); }

void LobbyBaseFrameRC::OnStart() {
  constexpr int kLobbyBanners = 1;
  if (uiSceneUnit) uiSceneUnit->Apply();
  if (bannerUI) bannerUI->Initialize(kLobbyBanners, &OnClickBanner);
}

void LobbyBaseFrameRC::OnClickBanner(const CommonMainBannerData* data) {
  constexpr StringId kMaintenance{990002};
  if (VaspManager::isEmergency) return MessageUI::Active(kMaintenance);
  if (!data) return;
  if (data->linkCode >= 1) return AppMove::Action(data->linkCode, data->linkSubCode);
  Platform::Inst().OpenUrl(data->linkURL);
}

void LobbyBaseFrameUI::Describe(Fields& f) { FIELDS(titleStringID, BaseFrameRC); }

void LobbyBaseFrameUI::OnCreate() {
  if (!BaseFrameRC) BaseFrameRC = Instantiate(LoadTemplate<LobbyBaseFrameRC>("BoxUI/LobbyBaseFrameRC"), object());
  if (BaseFrameRC) BaseFrameRC->object().SetSiblingIndex(0);
  if (titleStringID.value > 0) SetTitleString(titleStringID);
}

void LobbyBaseFrameUI::SetTitleString(const Text& title) { UIUtil::SetLabel(Title(), title); }
