#pragma once

/// Operations on the scene tree that accept an empty `Ref`.
namespace GameObjectUtil {

/// Moves the child under the parent, and resets its local position, rotation and scale.
bool AttachObject(const Ref<Object>& goParent, const Ref<Object>& goChild);
/// The same, and gives the child the parent's layer.
bool AttachObjectEx(const Ref<Object>& goParent, const Ref<Object>& goChild, bool childLayer = true);
void SetLayer(const Ref<Object>& go, int layer, bool child);
/// An object counts as its own parent.
bool IsParentObject(const Ref<Object>& goParent, const Ref<Object>& goChild);

/// A copy of the template under the root.
Ref<Object> AddChild(const Ref<Object>& rootObj, const Ref<Object>& source);

Ref<Object> FindChildByName(const Ref<Object>& go, std::string_view findname);

template <class T>
Ref<T> FindChildComponentByName(const Ref<Object>& rootObj, std::string_view findname) {
  return rootObj ? rootObj->Find<T>(findname) : Ref<T>();
}

template <class T>
Ref<T> FindChildInComponent(const Ref<Object>& root) {
  return root ? root->GetInChildren<T>() : Ref<T>();
}

/// Appends every `T` below the root. Those of an object's descendants come before its own.
template <class T>
void FindChildInComponents(const Ref<Object>& root, std::vector<Ref<T>>& list) {
  if (!root) return;
  for (Object* child : root->children()) {
    FindChildInComponents(child, list);
    if (Ref<T> found = child->Get<T>()) list.push_back(found);
  }
}

/// Returns the `T` below the root. If there is none, first adds a copy of `source` there.
template <class T>
Ref<T> AddChild(const Ref<Object>& rootObj, const Ref<Object>& source) {
  Ref<T> found = FindChildInComponent<T>(rootObj);
  return found ? found : FindChildInComponent<T>(AddChild(rootObj, source));
}

void IterateChildren(const Ref<Object>& gameObject, const std::function<void(Object&)>& childHandler, bool recursive);

}  // namespace GameObjectUtil
