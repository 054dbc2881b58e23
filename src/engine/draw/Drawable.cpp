/*
 * Keeps a list of the enabled drawables, in the order in which they were enabled.
 */
#include "engine/draw/Drawable.h"

namespace {

std::vector<Drawable*>& Running() {
  // Never freed, so drawables disabled during exit still find it.
  static auto* drawables = new std::vector<Drawable*>;
  return *drawables;
}

}  // namespace

const std::vector<Drawable*>& Drawable::Shown() { return Running(); }

void Drawable::OnEnable() { Running().push_back(this); }

void Drawable::OnDisable() { std::erase(Running(), this); }
