/*
 * Lends out copies of a template and takes them back by moving them in the scene tree: a spare
 * copy is simply a child of the hidden `goRoot`. New copies enter through `Delete`, just like
 * returned ones, so that both wait in the same state. `New` and `AddChild` move them out again,
 * and no list records which copies are in use.
 */
#include "app/helpers/GameObjectPool.h"

#include "app/helpers/GameObjectUtil.h"
#include "engine/scene/FieldList.h"

COMPONENT(GameObjectPool)

Ref<GameObjectPool> GameObjectPool::MakeComponent(const Ref<Object>& go, const Ref<Object>& goPrefab, int initSize,
                                                  int stepSize) {
  if (!go) return {};
  Ref<GameObjectPool> pool = go->Add<GameObjectPool>();
  pool->Setting(goPrefab, initSize, stepSize);
  return pool;
}

void GameObjectPool::Describe(Fields& f) { FIELDS(goPrefab, initSize, stepSize); }

void GameObjectPool::Setting(const Ref<Object>& prefab, int initial, int step) {
  goPrefab = prefab;
  initSize = initial;
  stepSize = step;
  // Comes after the fields, since the first filling reads them.
  Init();
}

void GameObjectPool::Init() {
  // `OnCreate` and `Setting` both lead here, so the holder is made once, and is filled only while
  // it has no spare copies.
  if (!goRoot) {
    goRoot = Object::Create("_GoPool_", object());
    goRoot->layer = object().layer;
    goRoot->SetActive(false);
  }
  if (spareCount() == 0) Grow(initSize);
}

void GameObjectPool::Grow(int count) {
  for (int i = 0; goPrefab && i < count; ++i) Delete(Instantiate(goPrefab, goRoot));
}

Ref<Object> GameObjectPool::New() {
  if (spareCount() == 0) Grow(stepSize);
  // Still empty if there is no template or the step is below 1.
  if (spareCount() == 0) return {};
  Ref<Object> copy = goRoot->Child(0);
  copy->SetParent({});
  return copy;
}

Ref<Object> GameObjectPool::AddChild(const Ref<Object>& goParent) {
  Ref<Object> copy = New();
  GameObjectUtil::AttachObjectEx(goParent, copy);
  if (copy) copy->SetActive(true);
  return copy;
}

void GameObjectPool::Delete(const Ref<Object>& go) {
  if (!GameObjectUtil::AttachObjectEx(goRoot, go, false)) return;
  go->SetActive(false);
}

bool GameObjectPool::Remove(const Ref<Object>& goParent) {
  if (!goParent || goParent->childCount() == 0) return false;
  for (const Ref<Object>& child : goParent->childList()) {
    // When the parent is the pool's own object, the holder is among its children, and it cannot go
    // under itself.
    if (child != goRoot) Delete(child);
  }
  return true;
}
