#pragma once

/// Keeps spare copies of one template, so that a list is refilled without making and destroying objects.
class GameObjectPool : public Component {
 public:
  static Ref<GameObjectPool> MakeComponent(const Ref<Object>& go, const Ref<Object>& goPrefab, int initSize = 16,
                                           int stepSize = 8);

  void Describe(Fields& f) override;
  void Setting(const Ref<Object>& prefab, int initial, int step);

  /// Takes out the spare copy that has waited longest, still hidden. Makes new ones first if none is left.
  Ref<Object> New();
  /// Takes out a copy and shows it as the parent's last child.
  Ref<Object> AddChild(const Ref<Object>& goParent);
  void Delete(const Ref<Object>& go);
  /// Takes back every child of the parent; false when it has none.
  bool Remove(const Ref<Object>& goParent);

  int spareCount() const { return goRoot ? goRoot->childCount() : 0; }

 protected:
  void OnCreate() override { Init(); }

 private:
  void Init();
  void Grow(int count);

  /// The hidden holder; its children are the spare copies.
  Ref<Object> goRoot;
  Ref<Object> goPrefab;
  int initSize = 16, stepSize = 8;
};
