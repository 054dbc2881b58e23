// Fuzzes the reading of files. A file that was cut off, belongs to another version or was replaced by a web page has to
// be read, or refused with a GameError or an error in the log. The variable PLACE gives the kind of file by its
// extension.

#include "engine/services/Files.h"

#include "app/assets/AssetLoaderObject.h"
#include "app/frame/ConfigJson.h"
#include "app/frame/GameSetting.h"
#include "app/tables/Table.h"
#include "app/tables/TableManager.h"
#include "engine/anim/AnimatorController.h"
#include "engine/draw/Atlas.h"
#include "engine/draw/Font.h"
#include "engine/draw/Material.h"
#include "engine/draw/Texture.h"
#include "engine/layout/Template.h"
#include "engine/services/AudioClip.h"
#include "engine/services/Bundle.h"
#include "engine/services/Preferences.h"
#include "engine/ui/Clip.h"
#include "match/physics/Spline.h"
#include "shell/AppData.h"
#include "shell/Shell.h"
#include "shell/login/patch/PatchResources.h"
#include "tests/support/GameTest.h"

namespace {

using namespace Brackwood::Service::Patch;

/// Gives these bytes for the name of one file, and the game's own content for all others.
class Store : public AssetStore {
 public:
  Store(std::string extension, std::string bytes) : file_("Damaged" + extension), bytes_(std::move(bytes)) {}

  std::optional<std::string> Read(std::string_view file) override {
    if (file == file_) return bytes_;
    // An atlas is only read together with its picture.
    return Resources::BuiltIn().Read(file == "Damaged.png" ? "Texture/Icon/gold.png" : file);
  }
  std::vector<std::string> List(std::string_view) override { return {}; }

  template <class T>
  Ptr<T> Load() {
    return AssetStore::Load<T>("Damaged");
  }

 private:
  std::string file_, bytes_;
};

class Player : public GameTest {
 public:
  void ReadTable(std::string_view text) {
    size_t end = std::min(text.find('\n'), text.size());
    const auto& tables = TableManager::Inst().lstTable;
    ITable* table = tables[std::hash<std::string_view>()(text.substr(0, end)) % tables.size()];
    if (auto* named = FindIf(tables, [&](ITable* each) { return each->fileName() == text.substr(0, end); }))
      table = *named;
    std::string file = Format("TBL/{0}.csv", table->fileName());
    Resources::Override(file, std::string(text.substr(std::min(end + 1, text.size()))));
    table->Initialize();
    Resources::ClearOverrides();
  }

  void ReadSettings(const std::string& text) {
    std::string file = folder_ / "preferences.json";
    Files::Write(file, text);
    Preferences::UseFile(file);
    GameSetting::LoadSetting();
    AppData::RegLoad();
    Preferences::UseMemory();
  }

  void ReadBundle(const std::string& bytes) {
    std::string file = folder_ / "bundle";
    Files::Write(file, bytes);
    Ptr<Bundle> bundle = Bundle::Open(file);
    if (!bundle) return;
    for (const std::string& name : bundle->List("")) bundle->Read(name);
  }

  void Show(const Ptr<Template>& layout) {
    if (!layout) return;
    Instantiate(layout->root);
    driver.Frames(2);
    World::Inst().Clear();
  }

 private:
  void TestBody() override {}

  TemporaryFolder folder_;
};

void ReadConfigs(const std::string& text) {
  ResourcesData::Parse(text);
  for (auto parse : std::initializer_list<void (*)(std::string_view)>{
           [](std::string_view json) { WhiteListJson::Parse(json); },
           [](std::string_view json) { MarketConfigJson::Parse(json).GetMarketConfig(BuildMarket::GooglePlay); },
           [](std::string_view json) { ServerConfigJson::Parse(json).GetConfig("live"); },
           [](std::string_view json) { AppConfigJson::Parse(json); },
           [](std::string_view json) { ADTestConfigJson::Parse(json); }}) {
    Guarded("configuration", [&] { parse(text); });
  }
}

void Read(Player& player, const std::string& kind, std::string bytes) {
  if (kind == "csv") return player.ReadTable(bytes);
  if (kind == "json") return ReadConfigs(bytes);
  if (kind == "preferences") return player.ReadSettings(bytes);
  if (kind == "bundle") return player.ReadBundle(bytes);

  Store store("." + (kind == "clip" ? "xml" : kind), std::move(bytes));
  if (kind == "png" || kind == "jpg") {
    if (auto texture = store.Load<Texture>()) Guarded(kind, [&] { texture->Unpack(); });
  } else if (kind == "atlas") {
    store.Load<Atlas>();
  } else if (kind == "font") {
    if (auto font = store.Load<Font>()) font->Find(U'a');
  } else if (kind == "mat") {
    store.Load<Material>();
  } else if (kind == "clip") {
    store.Load<Clip>();
  } else if (kind == "wav") {
    if (auto clip = store.Load<AudioClip>()) clip->ConvertForMixer();
  } else if (kind == "controller") {
    store.Load<AnimatorController>();
  } else if (kind == "motion") {
    auto motion = store.Load<Motion>();
    for (float moment : {0.f, 0.5f, 1.f}) {
      if (motion)
        motion->PelvisAt(moment, true), motion->RotationAt(moment, 0, true), motion->StepBetween(0, moment, false);
    }
  } else if (kind == "bytes") {
    if (auto data = store.Load<SplineData>()) data->GetPositionData(3), data->GetRapGTable(10);
  } else {
    player.Show(store.Load<Template>());
  }
}

}  // namespace

extern "C" int LLVMFuzzerInitialize(int*, char***) {
  Shell::Join();
  Log::SetLevel(static_cast<Log::Level>(ToInt(Log::Level::Error) + 1));
  return 0;
}

extern "C" int LLVMFuzzerTestOneInput(const uint8_t* data, size_t size) {
  // This is never destroyed: when the program ends, objects that it needs would already be gone.
  static auto& player = *new Player;
  static const std::string kind = std::getenv("PLACE");
  Guarded(kind, [&] { Read(player, kind, std::string(data, data + size)); });
  return 0;
}
