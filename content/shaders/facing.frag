#version 330 core

in vec2 pageSpot;
flat in vec4 light;
flat in vec4 over;
flat in float level;

uniform sampler2D page;

out vec4 color;

void main()
{
    vec4 c = textureLod(page, pageSpot, level) * light;
    color = vec4(mix(c.rgb, over.rgb * c.a, over.a), c.a);
}
