vec4 Shade() { return Paint(); }
