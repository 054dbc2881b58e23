#include "ui/screens/LoadingImageUI.h"

#include "app/assets/AssetLoader.h"
#include "app/text/TextUtility.h"
#include "engine/draw/Texture.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/ProgressBar.h"
#include "ui/screens/MainUI.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Common/LoadingImageUI", LoadingImageUI)

void LoadingImageUI::Describe(Fields& f) { FIELDS(loadingImage, loadingProgress, labelTip, labelPercent); }

void LoadingImageUI::Open() {
  if (!main)
    main =
        MainUI::ActiveUI<LoadingImageUI>(UI::LoadingImage, "Common/LoadingImageUI", /*active*/ true, /*staticUI*/ true);
  if (!main) return;
  std::string image = Manage::Utility::GetLoadingImage(GameSetting::Language);
  UIUtil::SetTexture(main->loadingImage, AssetLoader::LoadAsset<Texture>("Texture/Loading/", image));
  UIUtil::SetLabel(main->labelTip, Manage::Utility::GetRandomStringTip(GameSetting::Language));
  Doing(0);
}

void LoadingImageUI::Doing(float progress) {
  constexpr StringId kPercent{925526};
  if (!main) return;
  UIUtil::SetLabel(main->labelPercent, Manage::Utility::GetStringFormat(kPercent, TruncToInt(progress * 100)));
  UIUtil::SetProgressBar(main->loadingProgress, progress);
}

void LoadingImageUI::Close() {
  if (std::exchange(main, nullptr)) MainUI::RemoveUI(UI::LoadingImage);
}
