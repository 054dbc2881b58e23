/*
 * Times three actions on an equipment page with 1,000 pieces: refreshing the scene, changing the
 * filter and changing the sort order. Each benchmark builds its own Wardrobe before its loop, so
 * filling the manager, loading the scene and tapping through to the list are not timed. Each pass
 * ends with a frame, so the time includes the page's work in that frame.
 */
#include <benchmark/benchmark.h>

#include "app/frame/AppScene.h"
#include "bench/Offline.h"
#include "cards/equipment/EquipListTBL.h"
#include "cards/equipment/EquipManager.h"
#include "engine/ui/Button.h"
#include "team/equipment/list/EquipPieceListUI.h"
#include "team/scene/TeamManageScene.h"
#include "tests/support/Cards.h"
#include "ui/boxes/MessageUI.h"

namespace {

using namespace TeamManage::Equip;

/// The equipment page of a user who has 1,000 spare pieces and has chosen a batter.
struct Wardrobe : Offline {
  Wardrobe() {
    TestCards::FillCardManager(50);
    EquipManager::Inst().Clear();
    for (int piece = 1; piece <= 1000; ++piece) {
      const auto& rows = EquipListTBL::Rows();
      // Steps through the table seven rows at a time to mix the pieces: piece 1 takes row 7, piece
      // 2 row 14. The remainder wraps the index at the table's end.
      EquipManager::Inst().AddEquip(piece, rows[piece * 7 % rows.size()].uniqueID, 0, 0);
    }
    AppScene::ForceLoad(SceneType::TeamManageScene, ToInt(TeamManageSubSceneType::PlayerEquip));
    driver.Frames(3);
    // No server answers here, so the event message is handed to the client directly.
    wire.Receive(PROTOCOL_TYPE::A_EQUIP_EVENT_INFO, /*bonus*/ -1, uint16_t{0}, 0, /*slot*/ -1, 0, uint16_t{0}, 0);
    MessageUI::Break();  // Closes the message that roster A is empty.
    driver.Tap("uiRosterFilterItems.0");
    driver.Tap("buttonEx_NextStep");
    list = driver.Get<EquipPieceListUI>("uiEquipList");
  }
  // The manager outlives this object, and later benchmarks would otherwise find these pieces.
  ~Wardrobe() override { EquipManager::Inst().Clear(); }

  Ref<EquipPieceListUI> list;
};

void Equipment_OpenListOf1000(benchmark::State& state) {
  Wardrobe wardrobe;
  for (auto _ : state) {
    dynamic_cast<TeamManageScene*>(AppScene::scene())->Refresh();
    wardrobe.driver.Frames();
  }
}
BENCHMARK(Equipment_OpenListOf1000)->Unit(benchmark::kMillisecond);

void Equipment_FilterListOf1000(benchmark::State& state) {
  Wardrobe wardrobe;
  // Alternates between two filters (Bat, All, Bat), so that no pass asks for the filter that the
  // previous pass has set.
  for (auto filter = EquipFilterType::Bat; auto _ : state) {
    wardrobe.list->onFilterType(filter);
    filter = filter == EquipFilterType::Bat ? EquipFilterType::All : EquipFilterType::Bat;
    wardrobe.driver.Frames();
  }
}
BENCHMARK(Equipment_FilterListOf1000)->Unit(benchmark::kMillisecond);

void Equipment_SortListOf1000(benchmark::State& state) {
  Wardrobe wardrobe;
  // Alternates in the same way, Low first and then Latest, so that each pass asks for a new order.
  for (auto sort = EquipSortType::Low; auto _ : state) {
    wardrobe.list->onSortType(sort);
    sort = sort == EquipSortType::Low ? EquipSortType::Latest : EquipSortType::Low;
    wardrobe.driver.Frames();
  }
}
BENCHMARK(Equipment_SortListOf1000)->Unit(benchmark::kMillisecond);

}  // namespace
