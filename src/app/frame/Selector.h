#pragma once

#include "app/frame/Assert.h"
#include "app/helpers/IndexUtil.h"

/// Steps through a list that another object owns, and tells a listener what is selected.
template <class T>
class Selector : public IndexUtil {
 public:
  using IndexUtil::IndexUtil;

  int objCount() const { return objList ? Count(*objList) : 0; }
  int selIndex() const { return objIndex; }
  T selObject() const { return At(objIndex); }
  T At(int index) const { return objList ? AtOrEmpty(*objList, index) : T{}; }

  /// Steps through `list` from now on; the selected index stays. The list has to exist for as long as it is used here.
  void Apply(const std::vector<T>* list, Callback<T> listener) {
    objList = list;
    onChange = std::move(listener);
  }
  void Clear() {
    Apply(nullptr, nullptr);
    objIndex = 0;
  }

  /// Tells the listener even when the index stays the same.
  bool SetChange(int setIndex) {
    if (!App::Utility::Assert(objCount() > 0)) return false;
    objIndex = adjust(setIndex, objCount());
    onChange(selObject());
    return true;
  }
  bool AddChange(int addIndex) { return SetChange(objIndex + addIndex); }
  /// Selects the first equal element.
  bool SetChangeTo(const T& chgObject) {
    if (!App::Utility::Assert(objList != nullptr)) return false;
    auto found = std::ranges::find(*objList, chgObject);
    return found != objList->end() && SetChange(static_cast<int>(found - objList->begin()));
  }

 private:
  const std::vector<T>* objList = nullptr;
  int objIndex = 0;
  Callback<T> onChange;
};
