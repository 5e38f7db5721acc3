#version 330 core

// Pictures of one colour that face the eye. What is the same for all of a piece, a software renderer need not work out for each pixel.
layout(location = 0) in vec3 place;
layout(location = 1) in vec2 spot;
layout(location = 2) in vec4 tint;
layout(location = 3) in vec4 cover;
layout(location = 4) in vec4 effect;

uniform mat4 view;

out vec2 pageSpot;
flat out vec4 light;
flat out vec4 over;
flat out float level;    // of the page's smaller sizes

void main()
{
    gl_Position = view * vec4(place, 1.0);
    pageSpot = spot;
    light = tint;
    over = cover;
    level = effect.z * 8.0;
}
