/*
 * Gives the user 500 items, loads the mailbox and times the move to page 1 with the frame after
 * it; the move back to page 0 happens while the timer is paused.
 */
#include <benchmark/benchmark.h>

#include "app/frame/AppScene.h"
#include "bench/Offline.h"
#include "user/items/ItemManager.h"
#include "user/items/ItemTBL.h"

namespace {

/// Goes from the mailbox to the list of the user's 500 items.
void Items_InventoryOf500Opens(benchmark::State& state) {
  Offline mailbox;
  ItemManager& items = ItemManager::Inst();
  items.Initialize();
  // Item 1 takes row 7, item 2 row 14, and the remainder keeps the index inside the table.
  for (int id = 1; id <= 500; ++id)
    items.AddItem(id, ItemTBL::Rows()[id * 7 % ItemTBL::Rows().size()].uID, id, false, 0, 0);
  AppScene::ForceLoad(SceneType::MailBoxScene);
  mailbox.driver.Frames(3);
  for (auto _ : state) {
    AppScene::scene()->OnMove(1);
    mailbox.driver.Frames();
    state.PauseTiming();
    AppScene::scene()->OnMove(0);
    mailbox.driver.Frames();
    state.ResumeTiming();
  }
  items.Initialize();
}
BENCHMARK(Items_InventoryOf500Opens)->Unit(benchmark::kMillisecond);

}  // namespace
