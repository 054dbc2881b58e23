/*
 * Keeps the tree of objects and takes objects and their components through life. A tree hangs
 * below the world's top object or stands detached as a template, whose components are not created.
 * Creating, moving and showing an object end in a pass that first settles which objects are active
 * and then notifies components. `Instantiate` copies a tree in stages: structure, then fields,
 * then callbacks. `Destroy` notifies the whole tree before it marks it dead, and hands the memory
 * to the world's lists. World positions are not stored, but worked out by walking up the parents.
 */
#include "engine/scene/Object.h"

#include <glm/gtc/matrix_transform.hpp>

#include "engine/scene/World.h"

Ref<Object> Object::Create(std::string name, const Ref<Object>& parent) {
  auto* object = new Object(std::move(name));
  object->Link(parent ? parent.get() : &World::Inst().top());
  object->FollowFlags();
  return object;
}

Ref<Object> Object::CreateTemplate(std::string name) {
  auto* object = new Object(std::move(name));
  object->isTemplate_ = true;
  return object;
}

// An object owns its children, so one that is deleted by itself must be unlinked from its parent
// first.
Object::~Object() {
  for (Object* child : children_) delete child;
}

void Object::Link(Object* parent) {
  parent_ = parent;
  parent->children_.push_back(this);
  // Sets the mark on this object only, not on those below it. That is why `SetParent` refuses to
  // move a tree between templates and live objects.
  isTemplate_ = parent->isTemplate_;
}

void Object::Unlink() {
  if (parent_) std::erase(std::exchange(parent_, nullptr)->children_, this);
}

void Object::SetActive(bool value) {
  if (std::exchange(activeSelf_, value) != value) FollowFlags();
}

void Object::SpreadActivity(std::vector<Ref<Component>>& touched) {
  // Without a parent an object is inactive, which keeps detached templates silent. If the flag
  // stays as it was, nothing below can change either, and the walk ends.
  bool active = activeSelf_ && parent_ && parent_->activeInHierarchy_;
  if (std::exchange(activeInHierarchy_, active) == active) return;
  for (auto& component : components_) touched.push_back(component.get());
  for (Object* child : children_) child->SpreadActivity(touched);
}

void Object::FollowFlags() {
  // All flags first, then the callbacks, which may change the tree.
  std::vector<Ref<Component>> touched;
  SpreadActivity(touched);
  // A callback may destroy a component that is still to come, so each reference is tested.
  // `Component::FollowFlags` compares with the flags of the moment, so an outdated entry has no
  // effect.
  for (const auto& component : touched) {
    if (component) component->FollowFlags();
  }
}

// Hides the top object: whatever hangs directly below it seems to have no parent.
Ref<Object> Object::parent() const { return parent_ == &World::Inst().top() ? nullptr : parent_; }

void Object::SetParent(const Ref<Object>& parent) {
  if (finishing_) return;  // If it moved away now, it would outlive its own destruction.
  if (parent && parent->IsUnder(*this)) throw GameError("'" + name + "' cannot be placed below itself");
  if (parent && parent->isTemplate_ != isTemplate_) throw GameError("'" + name + "': a template is copied, not moved");
  Unlink();
  // Without a new parent a template stays detached, while a live object goes below the top object.
  if (parent || !isTemplate_) Link(parent ? parent.get() : &World::Inst().top());
  FollowFlags();
}

void Object::SetParentInPlace(const Ref<Object>& parent) {
  // Read before the move, while the old parents still count.
  Vec3 place = position(), size = scale();
  Quat turn = rotation();
  SetParent(parent);
  SetPosition(place);
  SetRotation(turn);
  // Divides axis by axis: a world scale of 2 below a parent of scale 4 needs a local scale of 0.5.
  localScale = parent_ ? size / parent_->scale() : size;
}

bool Object::IsUnder(const Object& other) const { return this == &other || (parent_ && parent_->IsUnder(other)); }

Ref<Object> Object::Child(int index) const { return At(children_, index); }

Ref<Object> Object::FindChild(std::string_view wanted) const {
  auto found = std::ranges::find(children_, wanted, &Object::name);
  return found != children_.end() ? *found : nullptr;
}

int Object::siblingIndex() const {
  return parent_ ? static_cast<int>(std::ranges::find(parent_->children_, this) - parent_->children_.begin()) : 0;
}

void Object::SetSiblingIndex(int index) {
  if (!parent_) return;
  auto& siblings = parent_->children_;
  std::erase(siblings, this);
  // The index counts in the list without this object. Moving A in A, B, C to 5 leaves B, C, clamps
  // 5 to 2 and gives B, C, A.
  siblings.insert(siblings.begin() + std::clamp(index, 0, Count(siblings)), this);
}

void Object::DestroyChildren() {
  // Walks a copy of the list, since `Destroy` takes the child out of `children_`. The last child
  // goes first.
  for (auto children = childList(); !children.empty(); children.pop_back()) Destroy(children.back());
}

std::string Object::path() const { return parent() ? parent_->path() + "/" + name : name; }

Mat4 Object::localMatrix() const {
  // Applies the scale first, then the rotation; the next line puts the shift into the last column.
  Mat4 matrix = glm::scale(glm::mat4_cast(glm::normalize(localRotation)), localScale);
  matrix[3] = Vec4(localPosition + Vec3(box.origin, 0), 1);
  return matrix;
}

void Object::PoseFromAbove() const {
  for (const Object* above = parent_; above; above = above->parent_) above->PoseBones();
}

Mat4 Object::worldMatrix() const {
  if (!parent_) return localMatrix();
  Mat4 above = parent_->worldMatrix();
  // Must come before `localMatrix()`, so that whatever it changes in this object's transform is in
  // the result.
  parent_->PoseBones();
  return above * localMatrix();
}

Vec3 Object::position() const {
  PoseFromAbove();
  Vec3 at = localPosition + Vec3(box.origin, 0);
  // Each step scales, turns and shifts, as `localMatrix` does, but without building matrices. A
  // local (1, 0, 0) below an unturned parent of scale 2 at (5, 0, 0) ends at (7, 0, 0).
  for (const Object* above = parent_; above; above = above->parent_) {
    at *= above->localScale;
    if (above->localRotation != kNoRotation) at = glm::normalize(above->localRotation) * at;
    at += above->localPosition + Vec3(above->box.origin, 0);
  }
  return at;
}

Vec3 Object::ToWorld(Vec3 local) const { return worldMatrix() * Vec4(local, 1); }

Vec3 Object::ToLocal(Vec3 world) const { return glm::inverse(worldMatrix()) * Vec4(world, 1); }

void Object::SetPosition(Vec3 world) {
  // `position()` adds `box.origin`, so it is taken off here.
  localPosition = (parent_ ? parent_->ToLocal(world) : world) - Vec3(box.origin, 0);
}

Quat Object::rotation() const {
  PoseFromAbove();
  Quat turn = localRotation;
  for (const Object* above = parent_; above; above = above->parent_) {
    if (above->localRotation != kNoRotation) turn = above->localRotation * turn;
  }
  return glm::normalize(turn);
}

// The conjugate undoes a rotation only if it is of unit length, which `rotation()` ensures.
void Object::SetRotation(Quat world) { localRotation = parent_ ? glm::conjugate(parent_->rotation()) * world : world; }

// Multiplies axis by axis and ignores the rotations in between, unlike `worldMatrix()`.
Vec3 Object::scale() const { return parent_ ? parent_->scale() * localScale : localScale; }

void Object::LookAt(Vec3 world, Vec3 up) {
  if (Vec3 way = Normalized(world - position()); way != Vec3(0)) SetRotation(LookRotation(way, up));
}

void Object::ResetTransform() {
  localPosition = Vec3(0);
  localRotation = Quat(1, 0, 0, 0);
  localScale = Vec3(1);
}

// Calls no callbacks, so that the copier can fill in the fields before `OnCreate`. `Create` needs
// the `object_` set here.
Component* Object::Attach(ComponentMaker maker) {
  Component* component = components_.emplace_back(maker()).get();
  component->object_ = this;
  component->maker_ = maker;
  return component;
}

Component* Object::Add(ComponentMaker maker) {
  Component* component = Attach(maker);
  component->Create();
  component->FollowFlags();
  return component;
}

Component* Object::GetOrAdd(ComponentMaker maker) {
  // The maker stands for the exact class, so a component of a derived class does not count.
  auto* found = FindIf(components_, [&](const auto& component) { return component->maker_ == maker; });
  return found ? found->get() : Add(maker);
}

Ref<Object> Object::Find(std::string_view wanted) {
  if (name == wanted) return this;
  for (Object* child : children_) {
    if (Ref<Object> found = child->Find(wanted)) return found;
  }
  return {};
}

// Skips hidden branches, but does not look at whether the objects above the starting point are
// shown.
Ref<Object> Object::FindShown(std::string_view wanted) {
  if (!activeSelf_) return {};
  if (name == wanted) return this;
  for (Object* child : children_) {
    if (Ref<Object> found = child->FindShown(wanted)) return found;
  }
  return {};
}

void Object::Visit(const std::function<void(Object&)>& visit) {
  // Comes before the loop, so `visit` may change the children of the object it is given. It must
  // not add or remove siblings, because the parent's list is being walked.
  visit(*this);
  for (Object* child : children_) child->Visit(visit);
}

/// Makes one copy of a tree.
struct Object::Copier {
  using Pair = std::pair<const Tracked*, Tracked*>;
  // Objects and components alike, each source with its copy.
  std::vector<Pair> copies;
  /// Source and copy, children before their parents: so a component's parts are ready when its `OnCreate` is called.
  std::vector<std::pair<Component*, Ref<Component>>> components;

  Object* CopyTree(const Object& source, bool isTemplate) {
    auto* copy = new Object(source.name);
    copy->layer = source.layer;
    copy->localPosition = source.localPosition;
    copy->localRotation = source.localRotation;
    copy->localScale = source.localScale;
    copy->box = source.box;
    copy->isLayoutRoot = source.isLayoutRoot;
    copy->is3DRoot = source.is3DRoot;
    copy->activeSelf_ = source.activeSelf_;
    copy->isTemplate_ = isTemplate;
    copies.emplace_back(&source, copy);
    // Linked directly, without `FollowFlags`, so no callback sees a half-built tree.
    for (const Object* child : source.children_) CopyTree(*child, isTemplate)->Link(copy);
    for (const auto& component : source.components_) {
      Component* twin = copy->Attach(component->maker_);
      twin->enabled_ = component->enabled_;
      copies.emplace_back(component.get(), twin);
      components.emplace_back(component.get(), twin);
    }
    return copy;
  }

  // Runs when the whole tree has been copied, because a field may refer to any part of it. Sorting
  // by source lets `CopyField` use a binary search.
  void CopyComponents() {
    std::ranges::sort(copies);
    Fields from, to;
    for (auto& [source, copy] : components) {
      from.fields.clear();
      to.fields.clear();
      source->Describe(from);
      copy->Describe(to);
      CopyFields(from, to);
    }
  }

  // Pairs fields by position, so `Describe` must name the same fields in the same order on the
  // source and on the copy.
  void CopyFields(const Fields& from, const Fields& to) {
    for (size_t i = 0; i < from.fields.size(); ++i) {
      CopyField(*from.fields[i].type, from.fields[i].address, At(to.fields, i).address);
    }
  }

  void CopyField(const FieldType& type, void* from, void* to) {
    if (type.copy) {
      type.copy(to, from);
    } else if (type.kind == FieldType::Kind::Reference) {
      // A reference within the tree is turned to the copy: if a button refers to its own label,
      // the new button refers to the new label. A null or outside target is not found and is taken
      // over as it is.
      Tracked* target = type.target(from);
      auto found = std::ranges::lower_bound(copies, target, {}, &Pair::first);
      type.setTarget(to, found != copies.end() && found->first == target ? found->second : target);
    } else if (type.kind == FieldType::Kind::List) {
      // Elements go through `CopyField` one by one, so references inside lists are redirected too.
      type.resize(to, type.size(from));
      for (size_t i = 0; i < type.size(from); ++i) CopyField(*type.element, type.at(from, i), type.at(to, i));
    } else {
      Fields fromRecord, toRecord;
      type.describe(from, fromRecord);
      type.describe(to, toRecord);
      CopyFields(fromRecord, toRecord);
    }
  }

  // The activity flags come first, so that `OnCreate` sees them settled. Then all components are
  // created before any is enabled, so an `OnEnable` can rely on the others. In a hidden live copy
  // `OnCreate` still runs, but `OnEnable` waits until it is shown.
  void Awaken(Object& copy) {
    std::vector<Ref<Component>> shown;
    copy.SpreadActivity(shown);
    for (auto& [source, component] : components) {
      if (component) component->Create();
    }
    for (const auto& component : shown) {
      if (component) component->FollowFlags();
    }
  }
};

Ref<Object> Instantiate(const Ref<Object>& source, const Ref<Object>& parent) {
  if (!source) return {};
  Object::Copier copier;
  // The parent decides whether the copy is a template, not the source. It is linked only when
  // complete; otherwise a copy placed below its own source would be copied again.
  Ref<Object> copy = copier.CopyTree(*source, parent && parent->isTemplate());
  copy->name += "(Clone)";
  copy->Link(parent ? parent.get() : &World::Inst().top());
  copier.CopyComponents();
  copier.Awaken(*copy);
  return copy;
}

void Object::Finish() {
  // A callback may destroy a parent. The parent's `Finish` then calls this function again, so that whatever is left is
  // notified while the parent is still alive.
  finishing_ = true;
  // Parents first: a screen still finds its widgets while it is being destroyed.
  for (size_t i = 0; i < components_.size(); ++i) components_[i]->Finish();
  do {
    // Goes through a copy of the list and tests each child again, as a callback may have destroyed
    // it or moved it elsewhere.
    for (const auto& child : childList()) {
      if (child && child->parent_ == this) child->Finish();
    }
  } while (FindIf(children_, [](Object* child) { return !child->finishing_; }));  // A callback may add children.
}

// Calls no callbacks; `Finish` has already notified the tree. Afterwards `isAlive()` is false for
// everything in it.
void Object::Kill() {
  EndLife();
  finishing_ = true;
  activeInHierarchy_ = false;
  for (auto& component : components_) {
    component->running_ = false;
    component->EndLife();
  }
  for (Object* child : children_) child->Kill();
}

void Destroy(const Ref<Object>& object) {
  Object* target = object.get();
  if (!target || target->finishing_) return;
  target->Finish();
  // If a child's `OnDestroy` destroys the parent, the parent's `Kill` has reached the child too,
  // and the child stays in the parent's tree and is deleted with it.
  if (!target->isAlive()) return;  // A callback destroyed one of its parents.
  target->Kill();
  // Without this the parent's destructor would delete the object as well, though it now belongs to
  // `deadObjects_`.
  target->Unlink();
  World::Inst().deadObjects_.push_back(target);
}

void Destroy(const Ref<Component>& component) {
  Component* target = component.get();
  if (!target || target->finishing_) return;
  target->Finish();
  target->EndLife();
  auto& owned = target->object().components_;
  // Searched only after `Finish`, whose callbacks may have added or removed components. Ownership
  // moves to the world's list, so a component that destroys itself still has its memory when its
  // method goes on.
  auto place = std::ranges::find(owned, target, &std::unique_ptr<Component>::get);
  World::Inst().deadComponents_.push_back(std::move(*place));
  owned.erase(place);
}
