#pragma once

#include "engine/scene/Box.h"
#include "engine/scene/Component.h"

class Arranger;

/// Turns the bones below an object, but only when somebody asks where they are.
class Poser {
 public:
  virtual void Pose() = 0;

 protected:
  ~Poser() = default;
};

/// A node of the scene tree. A search starts with the object itself, goes depth first, and finds hidden objects, too.
class Object final : public Tracked {
 public:
  /// An active, empty object; without a parent it stands at the top of the current scene.
  static Ref<Object> Create(std::string name, const Ref<Object>& parent = {});
  /// Creates the root of a template: an object outside any scene, whose components get no calls.
  static Ref<Object> CreateTemplate(std::string name);

  std::string name;
  int layer = 0;
  Vec3 localPosition{0}, localScale{1};
  Quat localRotation{1, 0, 0, 0};
  Box box;
  /// The component that places the children, if one does.
  Arranger* arranger = nullptr;
  /// Set while the bones below have not been posed yet. `position` and the like pose them first; code that reads their
  /// local transforms has to call `PoseBones` itself.
  mutable Poser* poser = nullptr;
  void PoseBones() const {
    if (poser) std::exchange(poser, nullptr)->Pose();
  }
  /// A top-level object with this mark outlives scene changes.
  bool staysAcrossScenes = false;
  /// The top element of a layout file, or a copy of it.
  bool isLayoutRoot = false;
  /// The top of a tree of the 3D scene: the interface neither places, draws nor touches it or anything below it.
  bool is3DRoot = false;

  bool activeSelf() const { return activeSelf_; }
  bool activeInHierarchy() const { return activeInHierarchy_; }
  void SetActive(bool value);
  bool isTemplate() const { return isTemplate_; }

  /// Empty at the top.
  Ref<Object> parent() const;
  /// Appends this object to the children of `parent`, or to the top of the scene if `parent` is empty. Keeps the local
  /// transform.
  void SetParent(const Ref<Object>& parent);
  /// Does the same as `SetParent`, but the object keeps its place, rotation and size in the world.
  void SetParentInPlace(const Ref<Object>& parent);
  /// Whether `other` is this object or one above it.
  bool IsUnder(const Object& other) const;
  /// Walk a copy (`childList`) when the loop may add, move or destroy children.
  const std::vector<Object*>& children() const { return children_; }
  std::vector<Ref<Object>> childList() const { return {children_.begin(), children_.end()}; }
  int childCount() const { return static_cast<int>(children_.size()); }
  Ref<Object> Child(int index) const;
  /// The first direct child of that name, hidden or not.
  Ref<Object> FindChild(std::string_view name) const;
  int siblingIndex() const;
  void SetSiblingIndex(int index);
  void DestroyChildren();
  /// The names from the top down to this object, for the log.
  std::string path() const;

  Mat4 localMatrix() const;
  Mat4 worldMatrix() const;
  Vec3 position() const;
  void SetPosition(Vec3 world);
  Vec3 ToWorld(Vec3 local) const;
  Vec3 ToLocal(Vec3 world) const;
  Quat rotation() const;
  void SetRotation(Quat world);
  /// The product of the scales from the top down.
  Vec3 scale() const;
  Vec3 forward() const { return rotation() * kAxisForward; }
  Vec3 right() const { return rotation() * kAxisRight; }
  Vec3 up() const { return rotation() * kAxisUp; }
  /// Turns the object to face a point of the world; does nothing if that is its own position.
  void LookAt(Vec3 world, Vec3 up = kAxisUp);
  // In degrees.
  Vec3 angles() const { return ToAngles(rotation()); }
  Vec3 localAngles() const { return ToAngles(localRotation); }
  void SetAngles(Vec3 angles) { SetRotation(FromAngles(angles)); }
  void SetLocalAngles(Vec3 angles) { localRotation = FromAngles(angles); }
  void ResetTransform();

  /// Calls the new component's `OnCreate` before it returns.
  template <class T>
  Ref<T> Add() {
    return static_cast<T*>(Add(&MakeComponent<T>));
  }
  Component* Add(ComponentMaker maker);
  Component* GetOrAdd(ComponentMaker maker);
  const std::vector<std::unique_ptr<Component>>& components() const { return components_; }

  template <class T>
  Ref<T> Get() const {
    for (const auto& component : components_) {
      if (auto* found = dynamic_cast<T*>(component.get())) return found;
    }
    return {};
  }
  template <class T>
  Ref<T> GetOrAdd() {
    Ref<T> found = Get<T>();
    return found ? found : Add<T>();
  }
  template <class T>
  Ref<T> GetInChildren() const {
    Ref<T> found = Get<T>();
    for (size_t i = 0; !found && i < children_.size(); ++i) found = children_[i]->GetInChildren<T>();
    return found;
  }
  template <class T>
  Ref<T> GetInParents() const {
    Ref<T> found = Get<T>();
    return found || !parent_ ? found : parent_->GetInParents<T>();
  }
  template <class T>
  std::vector<Ref<T>> GetAllInChildren() {
    std::vector<Ref<T>> all;
    Visit([&](Object& object) {
      if (Ref<T> found = object.Get<T>()) all.push_back(found);
    });
    return all;
  }

  Ref<Object> Find(std::string_view name);
  /// The component of the first object of that name.
  template <class T>
  Ref<T> Find(std::string_view name) {
    Ref<Object> found = Find(name);
    return found ? found->Get<T>() : Ref<T>();
  }
  /// Skips hidden objects and all below them.
  Ref<Object> FindShown(std::string_view name);
  /// This object and all below it; `visit` must leave the tree as it is.
  void Visit(const std::function<void(Object&)>& visit);

 private:
  friend class World;
  friend Ref<Object> Instantiate(const Ref<Object>&, const Ref<Object>&);
  friend void Destroy(const Ref<Object>&);
  friend void Destroy(const Ref<Component>&);
  struct Copier;

  explicit Object(std::string name) : name(std::move(name)) {}
  ~Object() override;
  Component* Attach(ComponentMaker maker);
  void PoseFromAbove() const;
  void Link(Object* parent);
  void Unlink();
  void SpreadActivity(std::vector<Ref<Component>>& touched);
  void FollowFlags();
  void Finish();
  void Kill();

  Object* parent_ = nullptr;
  std::vector<Object*> children_;
  std::vector<std::unique_ptr<Component>> components_;
  bool activeSelf_ = true, activeInHierarchy_ = false, isTemplate_ = false, finishing_ = false;
};

/// Makes a copy named "<name>(Clone)", with all fields that `Describe` lists. Where a field refers to a part of the
/// source, the copy's refers to the same part of the copy. An empty source gives an empty `Ref`.
Ref<Object> Instantiate(const Ref<Object>& source, const Ref<Object>& parent = {});

/// Copies the component's object and gives the copy's component.
template <std::derived_from<Component> T>
Ref<T> Instantiate(const Ref<T>& source, const Ref<Object>& parent = {}) {
  Ref<Object> copy = source ? Instantiate(Ref<Object>(source->object()), parent) : nullptr;
  return copy ? copy->Get<T>() : Ref<T>();
}

/// The object and all below it are dead at once; their memory goes at the end of the frame.
void Destroy(const Ref<Object>& object);
