#pragma once

class PlayerBase;

/// Shows a card's front and back under two parents, reusing the faces that are there; without a card they are hidden.
void ShowCardFaces(const Ptr<PlayerBase>& card, const Ref<Object>& frontRoot, const Ref<Object>& backRoot);
