#include "shell/login/patch/PatchComplete.h"

#include "app/assets/AssetLoader.h"
#include "cards/resources/CardUtility.h"
#include "engine/draw/Atlas.h"
#include "engine/draw/Texture.h"
#include "engine/services/Platform.h"
#include "shell/AppData.h"
#include "shell/login/LoginScene.h"
#include "shell/login/patch/PatchDir.h"
#include "shell/login/patch/PatchResources.h"

namespace {

/// The pictures from which every card is drawn. They are large: unpacked later, they would hold up the first roster or
/// pack that the user opens.
std::vector<Ptr<Atlas>> cardArt;

void PreloadCardArt() {
  std::vector<Ptr<Atlas>> art{Card::Utility::GetPlayerCardBGAtlas(), Card::Utility::GetPlayerCardIconAtlas()};
  for (const Ptr<Atlas>& atlas : art) {
    if (!atlas || !Platform::Inst().hasWindow()) continue;
    // After another login, the graphics card has them already, unless a download has changed them.
    auto isSame = [&](const Ptr<Atlas>& old) { return old && old->texture() == atlas->texture(); };
    if (!FindIf(cardArt, isSame)) atlas->texture()->UnpackAhead();
  }
  cardArt = art;
}

}  // namespace

void PatchComplete::Enter() { sceneMgr.Start(Preload()); }

Routine PatchComplete::Preload() {
  constexpr StringId kLoadingLeague{999036};
  sceneUI().UpdateStateMsg(kLoadingLeague);
  co_await NextFrame{};
  AppData::Destroy();
  // A bundle that was opened before the patch would still show its old contents.
  AssetLoader::UnloadAll();
  bool isReady = AppData::Initialize();
  // Tables that were damaged on this device end the login; the next login downloads them again. Tables that are faulty
  // on the server, too, do not end it.
  if (!isReady || (Config::isPatchMode && PatchResources::IsMarkedDamaged("tbl"))) co_return Fail();

  if (Config::isPatchMode) {
    std::vector<std::string> bundles = Files::List(PatchDir::assetBundleDir(), "texture_playerphoto");
    bundles.insert(bundles.begin(), {"UIAtlas", "UIPlayerCard"});
    sceneUI().UpdateLoad(0);
    co_await NextFrame{};
    for (int loaded = 0; const std::string& name : bundles) {
      AssetLoader::LoadAssetBundle(name, true);
      sceneUI().UpdateLoad(100.f * ++loaded / Count(bundles));
      co_await NextFrame{};
    }
  }
  PreloadCardArt();
  ChangeState(LoginSceneSeq::IAPInit);
}
