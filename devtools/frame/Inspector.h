#pragma once

#include "ui/screens/UIBase.h"

class Label;

/// A text that the inspector shows, but that cannot be edited.
struct Remark {
  std::string text;
};

/// A list of names, of which the inspector lets the developer choose one.
struct Choice {
  /// Empty if the list is empty.
  std::string name() const { return HasIndex(names, index) ? names[index] : ""; }

  std::vector<std::string> names;
  int index = 0;
};

inline void ReadValue(std::string_view text, Remark& value) { value.text = text; }
void ReadValue(std::string_view text, Choice& value);

/// A component that is told when the inspector has changed one of its fields.
class Inspected {
 public:
  virtual void OnEdited(std::string_view field) = 0;

 protected:
  ~Inspected() = default;
};

/// The tools' panel at the right edge: a row for each field that a component describes, and a button for each method. A
/// typed value is taken over when its row loses the focus. A button whose caption ends like "(T)" can also be pressed
/// by that key.
class Inspector : public UIBase {
 public:
  /// Defines how fields of one type are shown as text.
  struct Display {
    Display(const FieldType& type, std::string (*text)(const void*), const EnumNames* members = nullptr);

    std::string (*text)(const void* field);
    const EnumNames* members;
  };

  static Ref<Inspector> Open(const Ref<Object>& parent);

  void Describe(Fields& f) override;
  /// Adds a tab; the first one is shown.
  void Add(const std::string& caption, const Ref<Component>& component);
  void Show(int page);

  Callback<int> onShow;

 protected:
  void OnLateUpdate() override;

 private:
  void AddField(const Fields::Field& field);
  void AddButton(const Fields::Method& method);
  Ref<Object> AddRow(const char* layout, const Fields::Field& field);
  void Write(const Fields::Field& field, std::string_view text);
  void Step(const Fields::Field& field, int by);
  void OnClick_Fold();

  Ref<Object> tabs, sheet, rows, buttons;
  std::vector<Ref<Component>> pages;
  Ref<Component> shown;
  /// One function for each row, which updates the row from its field.
  std::vector<std::function<void()>> refreshers;
};

/// Lets the inspector show fields of an enumeration. Write it in one source file for each enumeration.
#define INSPECT_ENUM(E)                                                                              \
  static const Inspector::Display display##E(                                                        \
      FieldTypeOf<E>::type, [](const void* field) { return NameOf(*static_cast<const E*>(field)); }, \
      &EnumNames::Of<E>());
