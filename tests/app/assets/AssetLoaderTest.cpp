#include "app/assets/AssetLoader.h"
#include "app/frame/Config.h"
#include "engine/scene/World.h"
#include "engine/services/Bundle.h"
#include "engine/services/Files.h"
#include "engine/services/FolderStore.h"

using namespace AssetLoader;

namespace {

class AssetLoaderTest : public testing::Test {
 protected:
  AssetLoaderTest() {
    Config::OnDataPath(data.path());
    Config::OnPatchMode(true);
    Resources::Override("Some/Folder/Item_01.txt", "built in");
  }
  ~AssetLoaderTest() override {
    World::Inst().Clear();
    Resources::ClearOverrides();
    Config::OnPatchMode(false);
    Config::OnDataPath("");
  }

  void Download(const std::string& folder, const std::string& bundleName) {
    FolderStore source({data / "none"});
    source.Override(folder + "/Item_01.txt", "downloaded");
    source.Override(folder + "/Thing.xml", "<Panel name=\"Thing\"/>");
    Files::Write(data / ("AssetBundle/" + bundleName), Bundle::Pack(source, folder));
  }

  TemporaryFolder data;
  Log::Capture log;
};

}  // namespace

TEST_F(AssetLoaderTest, TakesBundlesInPatchModeAndRetriesAMissingOne) {
  EXPECT_FALSE(LoadAsset<TextAsset>("Some/Folder/Item_01"));
  Download("Some/Folder", "some_folder");
  Ptr<TextAsset> item = LoadAsset<TextAsset>("Some/Folder/Item_01");
  EXPECT_EQ(item->text, "downloaded");
  EXPECT_FALSE(LoadAsset<Object>("Some/Folder/Item_01"));
  EXPECT_EQ(LoadAsset<TextAsset>("Some/Folder/", "x/ITEM_01"), item);
  EXPECT_THAT(LoadAllAssets<TextAsset>("some_folder"), testing::ElementsAre(item));

  Config::OnPatchMode(false);
  EXPECT_EQ(LoadAsset<TextAsset>("Some/Folder/Item_01")->text, "built in");
}

TEST_F(AssetLoaderTest, RefusesPathsThatNameNoAsset) {
  const std::pair<const char*, const char*> cases[] = {
      {"", "path is Empty!"}, {"Logo", "is Error! : Logo"}, {"A/", "assetName is Empty!"}};
  for (auto [path, line] : cases) {
    EXPECT_FALSE(LoadAsset<TextAsset>(path));
    EXPECT_TRUE(log.Has(line)) << line;
  }
  EXPECT_FALSE(LoadAsset<TextAsset>("../x"));
}

TEST_F(AssetLoaderTest, UnloadingFreesWhatTheSceneHeldUntilItWasGone) {
  Download("Kept", "kept");
  LoadAssetBundle("Kept", true);
  for (auto unload : {UnloadUnstaticBundle, UnloadAll}) {
    std::vector<Ptr<TextAsset>> held{LoadAsset<TextAsset>("Kept/Item_01"),
                                     Resources::Load<TextAsset>("Some/Folder/Item_01")};
    std::vector<std::weak_ptr<TextAsset>> left{held[0].shared(), held[1].shared()};
    unload();
    held.clear();
    World::Inst().Advance(0);
    for (const auto& asset : left) EXPECT_TRUE(asset.expired());
  }
}

TEST_F(AssetLoaderTest, UnloadingKeepsOnlyBundlesFirstLoadedAsStatic) {
  Download("Kept", "kept");
  Download("Late", "late");
  LoadAssetBundle("Kept", true);
  Ptr<TextAsset> shown = LoadAsset<TextAsset>("Late/Item_01");
  Ref<Object> original = LoadAsset<Object>("Late/Thing"), copy = LoadAssetWithInstantiate<Object>("Late", "Thing");
  LoadAssetBundle("Late", true);
  std::filesystem::remove_all(Config::assetBundleDir());

  UnloadUnstaticBundle();
  EXPECT_TRUE(LoadAsset<TextAsset>("Kept/Item_01"));
  EXPECT_FALSE(LoadAsset<TextAsset>("Late/Item_01"));
  EXPECT_EQ(shown->text, "downloaded");
  EXPECT_FALSE(original);
  EXPECT_EQ(copy->name, "Thing(Clone)");
  UnloadAll();
  EXPECT_FALSE(LoadAsset<TextAsset>("Kept/Item_01"));
}
