#include "engine/layout/DefaultLayout.h"

#include "engine/layout/LayoutReader.h"

namespace {

// Each reference gets a new component, whose own references are filled in the same way. Where a class refers to its own
// kind, that would never end. So references that are nested deeper than this stay empty.
constexpr int kDeepestComponent = 3;

void AddComponentRows(Component& component, const Ref<Object>& column, int depth);

void AddFieldRows(const FieldType& type, void* field, const std::string& name, const Ref<Object>& column, int depth) {
  if (type.kind == FieldType::Kind::List) {
    for (size_t i = 0; i < type.size(field); ++i) {
      AddFieldRows(*type.element, type.at(field, i), Format("{0}.{1}", name, i), column, depth);
    }
  } else if (type.kind == FieldType::Kind::Record) {
    Fields described;
    type.describe(field, described);
    for (const auto& inner : described.fields) {
      AddFieldRows(*inner.type, inner.address, name + "." + inner.name, column, depth);
    }
  } else if (type.kind == FieldType::Kind::Reference && !type.target(field)) {
    constexpr auto kRow = R"(<Row gap="8"><Label size="30% 44" text="{0}"/><Column name="{0}" share="1"/></Row>)";
    Ref<Object> holder = ReadLayout(Format(kRow, name), column)->Child(1);
    if (type.maker) {
      Component* component = holder->Add(type.maker);
      component->AddCompanions();
      if (depth < kDeepestComponent) AddComponentRows(*component, holder, depth + 1);
    }
    type.point(field, *holder);
  }
}

void AddComponentRows(Component& component, const Ref<Object>& column, int depth) {
  Fields described{.wantsMethods = true};
  component.Describe(described);
  for (const auto& field : described.fields) AddFieldRows(*field.type, field.address, field.name, column, depth);
  for (const auto& method : described.methods) {
    constexpr auto kButton = R"(<Button name="{0}" size="* 44" onClick="{0}"><Label text="{0}"/></Button>)";
    ReadLayout(Format(kButton, method.name), column);
  }
}

}  // namespace

Ref<Object> MakeDefaultLayout(const Registration& registration) {
  Ref<Object> root = ReadLayout(R"(
      <Object>
        <Sprite sprite="fill" color="101828">
          <ScrollView><Column name="Fields" height="auto" anchor="Top" padding="12" gap="4"/></ScrollView>
        </Sprite>
      </Object>)");
  root->name = SplitViews(registration.name, '/').back();
  Component* component = root->Add(registration.maker);
  component->AddCompanions();
  AddComponentRows(*component, root->Find("Fields"), 1);
  return root;
}
