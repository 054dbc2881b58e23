/*
 * Moves, copies and walks objects of the scene tree. `AttachObjectEx` builds on `AttachObject` and
 * leaves the layer to `SetLayer`. Both attaching functions test their arguments first and return
 * false if one is empty, so a caller such as `GameObjectPool::Delete` can use the child directly
 * after a true result.
 */
#include "app/helpers/GameObjectUtil.h"

namespace GameObjectUtil {

bool AttachObject(const Ref<Object>& goParent, const Ref<Object>& goChild) {
  if (!goParent || !goChild) return false;
  goChild->ResetTransform();
  goChild->SetParent(goParent);
  return true;
}

bool AttachObjectEx(const Ref<Object>& goParent, const Ref<Object>& goChild, bool childLayer) {
  if (!AttachObject(goParent, goChild)) return false;
  // If the child's own layer already matches, its descendants keep theirs, even with `childLayer`.
  if (goChild->layer != goParent->layer) SetLayer(goChild, goParent->layer, childLayer);
  return true;
}

void SetLayer(const Ref<Object>& go, int layer, bool child) {
  if (!go) return;
  go->layer = layer;
  if (child) go->Visit([&](Object& object) { object.layer = layer; });
}

bool IsParentObject(const Ref<Object>& goParent, const Ref<Object>& goChild) {
  return goParent && goChild && goChild->IsUnder(*goParent);
}

Ref<Object> AddChild(const Ref<Object>& rootObj, const Ref<Object>& source) {
  Ref<Object> copy = Instantiate(source, rootObj);
  if (!copy) return {};
  // Unlike `AttachObject`, this leaves the copy's rotation alone.
  copy->localPosition = Vec3(0);
  copy->localScale = Vec3(1);
  return copy;
}

Ref<Object> FindChildByName(const Ref<Object>& go, std::string_view findname) {
  return go ? go->Find(findname) : nullptr;
}

void IterateChildren(const Ref<Object>& gameObject, const std::function<void(Object&)>& childHandler, bool recursive) {
  // The count is read again on each pass, so children that the handler appends are visited too.
  for (int i = 0; gameObject && i < gameObject->childCount(); ++i) {
    Ref<Object> child = gameObject->Child(i);
    childHandler(*child);
    if (recursive) IterateChildren(child, childHandler, true);
  }
}

}  // namespace GameObjectUtil
