#pragma once

#include "ui/screens/UIBase.h"

class Label;

/// A field that the inspector shows and nobody types into.
struct Remark {
  std::string text;
};

/// A field that is one of some names, which the inspector steps through.
struct Choice {
  /// Empty when there are none.
  std::string name() const { return HasIndex(names, index) ? names[index] : ""; }

  std::vector<std::string> names;
  int index = 0;
};

inline void ReadValue(std::string_view text, Remark& value) { value.text = text; }
void ReadValue(std::string_view text, Choice& value);

/// A component that hears when the inspector has changed one of its fields.
class Inspected {
 public:
  virtual void OnEdited(std::string_view field) = 0;

 protected:
  ~Inspected() = default;
};

/// The tools' panel at the right edge: a row for each field that a component describes, and a button for each method.
/// A typed value counts once its row no longer has the keys.
/// A caption that ends like "(T)" gives its button that key.
class Inspector : public UIBase {
 public:
  /// How the fields of one type read as text.
  struct Display {
    Display(const FieldType& type, std::string (*text)(const void*), const EnumNames* members = nullptr);

    std::string (*text)(const void* field);
    const EnumNames* members;
  };

  static Ref<Inspector> Open(const Ref<Object>& parent);

  void Describe(Fields& f) override;
  /// One more tab; the first is shown.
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
  /// One for each row: it shows the field as it is now.
  std::vector<std::function<void()>> refreshers;
};

/// Lets the inspector show the fields of an enumeration; once in the program for each.
#define INSPECT_ENUM(E)                                                                              \
  static const Inspector::Display display##E(                                                        \
      FieldTypeOf<E>::type, [](const void* field) { return NameOf(*static_cast<const E*>(field)); }, \
      &EnumNames::Of<E>());
