#version 330 core

// Pages hold colours multiplied by their alpha. A light without alpha hides nothing behind it, so it glows.
in vec2 pageSpot;
in vec4 light;
flat in vec4 over;       // a colour, and how much of it lies over the picture: a hit, or fog

uniform sampler2D page;

out vec4 color;

void main()
{
    vec4 c = texture(page, pageSpot) * light;
    color = vec4(mix(c.rgb, over.rgb * c.a, over.a), c.a);
}
