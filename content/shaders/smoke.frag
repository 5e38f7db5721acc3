#version 330 core

// The picture effects/smoke, three soft discs over each other. Worked out, not looked up: every enemy that dies leaves some, and haze is made of it.
in vec2 pageSpot;        // from its middle, its edges being 1
in vec4 light;
flat in vec4 over;

out vec4 color;

float disc(vec2 spot)
{
    float away = length(spot);
    return 1.0 - max(min(0.816 - 0.502 * away, 1.13 - 1.13 * away), 0.0);
}

void main()
{
    float behind = disc(pageSpot * 1.667 + vec2(0.4, 0.2)) * disc(pageSpot * 1.563 + vec2(-0.375, 0.094)) * disc(pageSpot * 1.667 + vec2(0.0, -0.433));
    vec4 c = light * (1.0 - behind);
    color = vec4(mix(c.rgb, over.rgb * c.a, over.a), c.a);
}
