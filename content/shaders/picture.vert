#version 330 core

// Everything but the ground: the field's pictures and the interface.
layout(location = 0) in vec3 place;
layout(location = 1) in vec2 spot;
layout(location = 2) in vec4 tint;
layout(location = 3) in vec4 cover;
layout(location = 4) in vec4 effect;

uniform mat4 view;

out vec2 pageSpot;
out vec4 light;
flat out vec4 over;
flat out vec4 change;

void main()
{
    gl_Position = view * vec4(place, 1.0);
    pageSpot = spot;
    light = tint;
    over = cover;
    change = effect;
}
