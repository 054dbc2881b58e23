#include "ui/screens/LoadingImageUI.h"

#include "app/assets/AssetLoader.h"
#include "app/text/TextUtility.h"
#include "engine/draw/Texture.h"
#include "engine/ui/ProgressBar.h"
#include "ui/screens/MainUI.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Common/LoadingImageUI", LoadingImageUI)

void LoadingImageUI::Describe(Fields& f) {
  FIELD(loadingImage);
  FIELD(loadingProgress);
  FIELD(labelTip);
  FIELD(labelPercent);
}

void LoadingImageUI::Open() {
  if (!main) main = MainUI::ActiveUI<LoadingImageUI>(UI::LoadingImage, "Common/LoadingImageUI", true, true);
  if (!main) return;
  std::string image = Manage::Utility::GetLoadingImage(GameSetting::Language);
  UIUtil::SetTexture(main->loadingImage, AssetLoader::LoadAsset<Texture>("Texture/Loading/", image));
  UIUtil::SetLabel(main->labelTip, Manage::Utility::GetRandomStringTip(GameSetting::Language));
  Doing(0);
}

void LoadingImageUI::Doing(float progress) {
  if (!main) return;
  UIUtil::SetLabel(main->labelPercent, Manage::Utility::GetStringFormat(925526, TruncToInt(progress * 100)));
  UIUtil::SetProgressBar(main->loadingProgress, progress);
}

void LoadingImageUI::Close() {
  if (std::exchange(main, nullptr)) MainUI::RemoveUI(UI::LoadingImage);
}
