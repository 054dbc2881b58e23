#include "platform/fakes/FakeDialog.h"

#include "engine/layout/Template.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/BackKey.h"
#include "engine/ui/Button.h"
#include "platform/fakes/Fakes.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Fakes/Dialog", FakeDialog)

void FakeDialog::Open(Content content) {
  Ref<FakeDialog> dialog = Instantiate(LoadTemplate<FakeDialog>("Fakes/Dialog"));
  dialog->object().staysAcrossScenes = true;
  UIUtil::SetSprite(dialog->sprite_Icon, content.icon);
  UIUtil::SetLabel(dialog->label_Service, content.service);
  UIUtil::SetLabel(dialog->label_Title, content.title);
  UIUtil::SetActive(UIUtil::SetLabel(dialog->label_Message, content.message), !content.message.empty());
  UIUtil::SetActive(UIUtil::SetLabel(dialog->label_Figure, content.figure), !content.figure.empty());

  for (int index = 0; const Choice& choice : content.choices) {
    bool isLast = &choice == &content.choices.back();
    Ref<Object> button = Instantiate(isLast ? dialog->mainChoice : dialog->plainChoice, dialog->choices);
    button->name = Format("Choice{0}", index);
    button->SetActive(true);
    UIUtil::SetLabel(button->GetInChildren<Label>(), choice.caption);
    Callback<> choose{dialog.get(), [dialog, action = choice.action] { dialog->Choose(action); }};
    button->Get<Button>()->onClick.Add(choose);
    if (index++ == 0) Input::GrabBackKey(choose);
  }
}

void FakeDialog::Describe(Fields& f) {
  FIELDS(sprite_Icon, label_Service, label_Title, label_Message, label_Figure, choices, plainChoice, mainChoice);
}

void FakeDialog::Choose(Callback<> action) {
  Fakes::Later(std::move(action));
  Destroy(object());
}
