#pragma once

#include "app/tables/Table.h"

/// One line for each key, with the values for very easy, easy and normal; harder levels use the last one.
template <class T, class Key>
class LevelTable : public CustomTable<T> {
 public:
  static void SetLevel(int value) { level = value; }
  static float GetData(Key key) {
    const LevelTable& self = T::Inst();
    return AtOrEmpty(self.data, key)[std::clamp(level, 0, kNormal)];
  }
  std::string ToString() const override { return Format("{0}({1})", this->name(), kLevels); }

 private:
  static constexpr int kNormal = 2, kLevels = 5;

  bool Load() override {
    level = kNormal;
    int key = 0;
    return this->ReadRows([&](const Row& row) {
      if (HasIndex(data, key)) {
        data[key] = row.Floats<kNormal + 1>(0);
      } else {
        Log::Warning("[TBL] {0} : data({1}) add failed!", ToString(), key);
      }
      ++key;
    });
  }

  static inline int level = kNormal;
  std::array<std::array<float, kNormal + 1>, ToInt(Key::Max)> data{};
};
