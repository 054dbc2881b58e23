#pragma once

#include "ui/screens/UIBase.h"

class Camera;

/// Keeps screens in numbered slots. Where no `uiParent` is given, the parent is the manager's own object.
class UIManager : public UIBase {
 public:
  /// The manager of the persistent main UI.
  static inline Ref<UIManager> uiMainMgr;

  static Ref<Object> LoadOBJ(const UIResc& uiResc) { return uiResc.GetObject(); }
  static Ref<Object> MakeOBJ(const UIResc& uiResc) { return Instantiate(uiResc.GetObject()); }

  bool isValid() const { return !uiBases.empty(); }
  void NewBases(int maxIndex) { uiBases.assign(maxIndex, nullptr); }

  void Init() override;
  /// Clears every screen and empties the slots, but destroys nothing.
  void Clear() override;
  /// Offers the back key to the shown screens in slot order, until one handles it.
  bool Shuts() override;
  void ShutsAll();

  using UIBase::SetActive;
  void SetActive(bool value, int index);
  void SetActiveAll(bool value);

  template <class T = UIBase>
  Ref<T> At(int index) const {
    return AtOrEmpty(uiBases, index).template As<T>();
  }

  /// Shows the slot's screen. An empty slot is filled first. If `find` is true, it gets the manager's descendant that
  /// `uiResc` names. If it is still empty and `make` is true, it gets a copy of the template.
  template <class T>
  Ref<T> Active(int index, const UIResc& uiResc, const Ref<Object>& uiParent = {}, bool find = false,
                bool make = true) {
    Ref<T> screen = At<T>(index);
    if (screen) screen->SetActive(true);
    if (!screen && find) screen = AddByFind<T>(index, uiResc, uiParent);
    if (!screen && make) screen = AddByMake<T>(index, uiResc, uiParent);
    if (!screen && !make) Log::Warning("[UI] object({0}) active failed!", object().name);
    return screen;
  }

  template <class T>
  Ref<T> AddByFind(int index, const UIResc& uiResc, const Ref<Object>& uiParent = {}, bool active = true,
                   bool staticUI = false) {
    return Add<T>(index, FindObject(uiResc), uiParent, active, staticUI);
  }

  template <class T>
  Ref<T> AddByMake(int index, const UIResc& uiResc, const Ref<Object>& uiParent = {}, bool active = true,
                   bool staticUI = false) {
    return Add<T>(index, HasIndex(uiBases, index) ? MakeObject(uiResc) : nullptr, uiParent, active, staticUI);
  }

  /// A screen that the slot held before is removed.
  template <class T>
  Ref<T> Add(int index, const Ref<Object>& uiObject, const Ref<Object>& uiParent = {}, bool active = true,
             bool staticUI = false) {
    if (!uiObject || !HasIndex(uiBases, index)) return {};
    Ref<T> screen = uiObject->GetOrAdd<T>();
    Put(index, screen, uiParent, active, staticUI);
    return screen;
  }

  template <class T = UIBase>
  Ref<T> Inactive(int index) {
    Ref<T> screen = At<T>(index);
    if (screen) screen->SetActive(false);
    return screen;
  }

  /// Empties the slot, clears the screen and destroys its object.
  void Remove(int index);

  Ref<Camera> uiCamera;

 private:
  Ref<Object> FindObject(const UIResc& uiResc);
  static Ref<Object> MakeObject(const UIResc& uiResc);
  void Put(int index, const Ref<UIBase>& screen, const Ref<Object>& uiParent, bool active, bool staticUI);

  std::vector<Ref<UIBase>> uiBases;
};
